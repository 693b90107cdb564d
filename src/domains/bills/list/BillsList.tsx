/*
 * Flattens the bills into one list of year headings and bill rows and hands it to LongList,
 * together with the content above and below. The grouping and the test IDs come from billRules,
 * and getRows adds what a row needs to draw its part of the card. A press opens the details with
 * the bill itself as the parameter.
 */
import { useMemo, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { LongList } from '@/components/long-list';
import { column } from '@/design-system/column';
import { makeStyles } from '@/design-system/first';
import { BillsRoutes } from '../routeNames';
import { BillText } from '../BillText';
import { BillListItem } from './BillListItem';
import {
  appendPreparingNewBillListItem,
  generateBillListTestId,
  getBillsGroupedByYear,
  type AccountBill,
} from './billRules';

export const billsListTestID = 'bills-list';

type Props = {
  bills: readonly AccountBill[];
  /** Adds a row for this month's bill, which isn't out yet. */
  isPreparingBill: boolean;
  /** Stands above the bills, and scrolls with them. */
  children: ReactNode;
  footer: ReactElement;
};

/** The bills by year. Customers may have twenty years of them, so only the rows near the screen are drawn. */
export function BillsList({ bills, isPreparingBill, children, footer }: Props) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // The extra bill is added before the grouping, so it gets its year and its corners like the
  // others. The rows are kept until the flag or the array changes, so a new array on each render
  // would defeat this.
  const rows = useMemo(
    () => getRows(isPreparingBill ? appendPreparingNewBillListItem(bills) : bills),
    [bills, isPreparingBill],
  );
  // Only headings have a year at the top level. A bill row with such a field would be drawn as a
  // heading.
  return (
    <LongList
      testID={billsListTestID}
      data={rows}
      keyExtractor={({ id }) => id}
      contentContainerStyle={styles.column}
      ListHeaderComponent={<View style={styles.header}>{children}</View>}
      ListFooterComponent={footer}
      renderItem={({ item }) =>
        'year' in item ? (
          <BillText variant="h5" role="heading" style={styles.year}>
            {item.year}
          </BillText>
        ) : (
          <BillListItem {...item} onPressBill={(bill) => navigate(BillsRoutes.Details, { bill })} />
        )
      }
    />
  );
}

/**
 * Two bills in 2026 and one in 2025 give five rows: a heading, a first and a last row, then a
 * heading and a row that is both. The IDs become list keys, so they must differ across all years.
 */
const getRows = (bills: readonly AccountBill[]) =>
  getBillsGroupedByYear(bills).flatMap((group, groupIndex) => [
    { id: `${group.year}`, year: group.year },
    ...group.bills.map((bill, billIndex) => ({
      id: bill.invoiceId,
      bill,
      testID: generateBillListTestId(groupIndex, billIndex),
      isFirstItem: billIndex === 0,
      isLastItem: billIndex === group.bills.length - 1,
    })),
  ]);

/**
 * The gap in the header separates the bill's card from the survey card.
 */
const useStyles = makeStyles(({ spacing }) => ({
  column: { ...column, padding: spacing(2) },
  header: { gap: spacing(2) },
  year: { marginTop: spacing(3), marginBottom: spacing(1.5) },
}));
