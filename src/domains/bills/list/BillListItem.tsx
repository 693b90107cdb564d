/*
 * Draws one bill as a row with its title and, where they exist, a note and an amount. The note
 * also marks a bill that is still being prepared: the row then can't be pressed and has a test ID
 * of its own. The rows of a year touch each other, with a divider below each but the last.
 */
import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { DynamicValue, makeDynamicStyles, surfaces } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import { BillText } from '../BillText';
import { getBillListItemProps, type AccountBill } from './billRules';

export const TEST = { PREPARING: 'preparing-bill-list-item' };

type Props = {
  bill: AccountBill;
  testID: string;
  /** The rows of a year form one card, so the first and the last one have round corners. */
  isFirstItem: boolean;
  isLastItem: boolean;
  onPressBill: (bill: AccountBill) => void;
};

export function BillListItem({ bill, testID, isFirstItem, isLastItem, onPressBill }: Props) {
  const styles = useStyles();
  // The amount is text, so a total of zero is still drawn, as £0.00. A total that is missing or
  // isn't a number gives no amount.
  const { title, note, amount } = getBillListItemProps(bill);
  // The only bill of a year is both first and last, and gets four round corners.
  return (
    <View style={[styles.row, isFirstItem && styles.first, isLastItem && styles.last]}>
      <BubbleKit.Row.Navigate
        testID={note ? TEST.PREPARING : testID}
        onPress={note ? undefined : () => onPressBill(bill)}
      >
        <BillText>{title}</BillText>
        {note && <BillText variant="h5">{note}</BillText>}
        {amount && <BillText variant="h3">{amount}</BillText>}
      </BubbleKit.Row.Navigate>
      {!isLastItem && <View style={styles.divider} />}
    </View>
  );
}

/**
 * Without the hidden overflow, the content would cover the round corners.
 */
const useStyles = makeDynamicStyles(() => ({
  row: { overflow: 'hidden', backgroundColor: surfaces.card },
  first: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  divider: { height: 1, backgroundColor: DynamicValue(colors.grey150, colorsDark.grey400) },
}));
