/*
 * Lays out the loaded bills screen. Customers with neither bills nor a balance get NoBills, all
 * others a list with a header and the FAQs. The header is built once and placed either above the
 * bills or, if it is late, below the FAQs, so it never appears twice.
 */
import { View } from 'react-native';
import { ScrollView } from '@/components/navigation-container';
import { makeDynamicStyles, surfaces } from '@/design-system/first';
import { NewBillFeedbackCard } from '../feedback/NewBillFeedbackCard';
import { useGetBillFeedbackCardVarient } from '../feedback/useGetBillFeedbackCardVarient';
import { BillingFAQs } from './BillingFAQs';
import { getIsPreparingCurrentMonthBill, type AccountBill } from './billRules';
import { BillsHeader } from './BillsHeader';
import { BillsList } from './BillsList';
import { NoBills } from './NoBills';
import type { useGetBilledPaymentMethod } from './useGetBilledPaymentMethod';
import type { useGetLiveServices } from './useGetLiveServices';

export const TEST = { SCREEN: 'bills-list-screen' };

type Props = {
  bills: readonly AccountBill[];
  currentMonthBill?: AccountBill;
  previousMonthBill?: AccountBill;
  /** Positive for a debt, negative for a credit. */
  dueBalancePence: number;
  methods: ReturnType<typeof useGetBilledPaymentMethod>;
  services: ReturnType<typeof useGetLiveServices>;
  accountNumber: string;
  /** The header stands below the bills, which would move when it gets its answers. */
  isHeaderLate: boolean;
};

export function Bills({
  bills,
  currentMonthBill,
  previousMonthBill,
  dueBalancePence,
  methods,
  services,
  accountNumber,
  isHeaderLate,
}: Props) {
  const styles = useStyles();
  // Runs for customers without bills too, because a hook can't depend on a condition. It returns
  // undefined for them.
  const variant = useGetBillFeedbackCardVarient({ ...services, bills, accountNumber });
  // On 20 March without a bill for the month, this is true for a balance of 5000 or -5000 pence
  // and false for 0. It is false until the 6th, by UK time.
  const isPreparing = getIsPreparingCurrentMonthBill(dueBalancePence, Boolean(currentMonthBill));

  // The Old variant can be chosen while this month's bill isn't out. The card needs that bill, so
  // it is then left out.
  const header = (
    <>
      <BillsHeader
        {...services}
        methods={methods}
        currentMonthBill={currentMonthBill}
        previousMonthBill={previousMonthBill}
        dueBalancePence={dueBalancePence}
      />
      {variant && currentMonthBill && (
        <NewBillFeedbackCard currentMonthBill={currentMonthBill} variant={variant} />
      )}
    </>
  );

  // Both conditions count: a customer without bills who has a debt or a credit still needs the
  // list with its header. The row for a bill in preparation also depends on a live service, and is
  // left out when the header is late.
  return (
    <View testID={TEST.SCREEN} style={styles.page}>
      {bills.length === 0 && dueBalancePence === 0 ? (
        <ScrollView>
          <NoBills />
        </ScrollView>
      ) : (
        <BillsList
          bills={bills}
          isPreparingBill={isPreparing && services.hasAnyLiveService && !isHeaderLate}
          footer={
            <>
              <BillingFAQs />
              {isHeaderLate && <View style={styles.late}>{header}</View>}
            </>
          }
        >
          {!isHeaderLate && header}
        </BillsList>
      )}
    </View>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  // The card that waits comes last.
  late: { flexDirection: 'column-reverse', gap: spacing(2), marginTop: spacing(4) },
  page: { flex: 1, backgroundColor: surfaces.page },
}));
