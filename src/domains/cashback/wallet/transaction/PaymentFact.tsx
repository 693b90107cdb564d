import type { ReactNode } from 'react';
import {
  Box,
  List,
  ListItem,
  ListItemContent,
  ListItemSupportingText,
  ListItemText,
  ListItemTrailingContent,
} from '@/design-system/second';

/** A card with the payment details of a top-up. */
export const PaymentFacts = ({ children, testID }: { children: ReactNode; testID: string }) => (
  <Box borderRadius="$xl" overflow="hidden" bg="$brandWhite" _dark={{ bg: '$darkGrey175' }}>
    <List container="card" testID={testID}>
      {children}
    </List>
  </Box>
);

type Props = {
  title: string;
  children: string;
  /** The logo of the card scheme or the bank, at the right. */
  picture?: ReactNode;
  divider?: boolean;
  testID?: string;
};

export const PaymentFact = ({ title, children, picture, ...others }: Props) => (
  <ListItem {...others}>
    <ListItemContent>
      <ListItemText>{title}</ListItemText>
      <ListItemSupportingText>{children}</ListItemSupportingText>
    </ListItemContent>
    {picture && <ListItemTrailingContent>{picture}</ListItemTrailingContent>}
  </ListItem>
);
