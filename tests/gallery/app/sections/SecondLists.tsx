/*
 * Shows lists in two uses: rows to press, and rows of details inside a bordered card. Row and
 * Detail are local layouts around the same ListItem. Row passes the caller's other props through,
 * which is how the pressed and disabled states reach the item, while Detail accepts only a name, a
 * value and a divider.
 */
import {
  Badge,
  Box,
  Heading,
  Icon,
  List,
  ListHeading,
  ListItem,
  ListItemContent,
  type ListItemProps,
  ListItemSupportingText,
  ListItemText,
  ListItemTrailingContent,
  ListItemTrailingIcon,
} from '@/design-system/second';
import { BankIcon } from '@/design-system/icons';
import { Sample } from '../Sample';

/**
 * Gives the rows a handler, so that they are shown as rows to press, without any effect.
 */
const press = () => {};

/**
 * The last row of either list goes without a divider: Row has to ask for one, whereas Detail has
 * to turn it off. The pressed look comes from a test prop, spread in as an object so that JSX
 * doesn't check its name.
 */
export function SecondLists() {
  return (
    <>
      <Sample title="Rows to press: plain, pressed, disabled">
        <List>
          <Row title="Direct Debit" text="Last working day of the month" divider onPress={press} />
          <Row
            title="Pressed"
            text="Ends with 4242"
            divider
            onPress={press}
            {...{ testOnly_pressed: true }}
          />
          <Row title="Disabled" text="Not available yet" onPress={press} disabled />
        </List>
      </Sample>
      <Sample title="In a card, with a heading">
        <Box
          px="$4"
          rounded="$xl"
          borderWidth={1}
          borderColor="$grey100"
          _dark={{ borderColor: '$darkGrey200' }}
        >
          <List container="card">
            <ListHeading>
              <Heading>Payment details</Heading>
              <ListItemSupportingText>Debit card</ListItemSupportingText>
            </ListHeading>
            <Detail name="Card" value="Visa ending 4242" />
            <Detail name="Date" value="12 March 2026" />
            <Detail name="Amount" value="£25.00" divider={false} />
          </List>
        </Box>
      </Sample>
    </>
  );
}

/**
 * The props are spread after alignItems, so a caller can override the alignment. Title and text
 * are taken out first and become content of the row.
 */
function Row({ title, text, ...props }: ListItemProps & { title: string; text: string }) {
  return (
    <ListItem alignItems="center" {...props}>
      <Icon as={BankIcon} size="xl" />
      <ListItemContent>
        <ListItemText>{title}</ListItemText>
        <ListItemSupportingText>{text}</ListItemSupportingText>
      </ListItemContent>
      <ListItemTrailingContent>
        <Badge size="small" alignSelf="center">
          New
        </Badge>
        <ListItemTrailingIcon />
      </ListItemTrailingContent>
    </ListItem>
  );
}

/**
 * Needs no side padding of its own, because the box around the card list already has `$4`; with
 * both, the text would stand further in than the box intends.
 */
function Detail({ name, value, divider = true }: { name: string; value: string; divider?: boolean }) {
  return (
    <ListItem px={0} divider={divider}>
      <ListItemContent>
        <ListItemSupportingText>{name}</ListItemSupportingText>
      </ListItemContent>
      <ListItemText>{value}</ListItemText>
    </ListItem>
  );
}
