/*
 * Chooses the content of the card at the top of the bills: placeholders until the services are
 * known, then the due balance if this month's bill is out, or else a note that it is being
 * prepared. The frame stays the same through all of these.
 */
import { ResponseHandler } from '@/components/response-handler';
import { BillDueHeaderCard } from './BillDueHeaderCard';
import { BillNotReady } from './BillNotReady';
import type { AccountBill } from './billRules';
import { BillsHeaderCard } from './BillsHeaderCard';
import { Placeholders } from './Placeholders';
import type { useGetBilledPaymentMethod } from './useGetBilledPaymentMethod';
import type { useGetLiveServices } from './useGetLiveServices';

export const billsHeaderLoadingTestId = 'bill-list-header-loading';

type Props = Pick<ReturnType<typeof useGetLiveServices>, 'services' | 'hasAnyLiveService'> & {
  currentMonthBill?: AccountBill;
  previousMonthBill?: AccountBill;
  dueBalancePence: number;
  methods: ReturnType<typeof useGetBilledPaymentMethod>;
};

/** The card about this month's bill. Customers without a live service don't see it. */
export function BillsHeader({ services, hasAnyLiveService, currentMonthBill, ...others }: Props) {
  // The services count as missing only once their data is there. Until then the card stays, and
  // ResponseHandler fills it.
  if (services.data && !hasAnyLiveService) return null;
  // The bill is taken out of the other props and passed by itself, because BillDueHeaderCard
  // requires one and only the check here proves it exists.
  return (
    <BillsHeaderCard>
      <ResponseHandler data={services} loadingComponent={Loading}>
        {currentMonthBill ? (
          <BillDueHeaderCard {...others} currentMonthBill={currentMonthBill} />
        ) : (
          <BillNotReady previousInvoiceDate={others.previousMonthBill?.invoiceDate?.seconds} />
        )}
      </ResponseHandler>
    </BillsHeaderCard>
  );
}

/**
 * The first two blocks stand for the heading and the balance. The last three equal those in
 * BillDueHeaderCard, so little moves when its own loading state takes over.
 */
const Loading = () => (
  <Placeholders
    testID={billsHeaderLoadingTestId}
    blocks={[
      { width: '60%', height: 24 },
      { width: '32%', height: 32 },
      { width: '100%', height: 48 },
      { width: '70%', height: 24 },
      { width: '100%', height: 48 },
    ]}
  />
);
