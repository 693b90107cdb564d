/*
 * Decides from the route's bill whether there is a document to open. With an invoice date it shows
 * BillPDF, otherwise the waiting message.
 */
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { BillsRoutes } from '../routeNames';
import { BillPDF } from './BillPDF';
import { BillType } from './getBillPDFData';
import { NoBill } from './NoBill';

export function BillDetailsScreen() {
  const { bill } = useRouteParams(BillsRoutes.Details);
  const seconds = bill?.invoiceDate?.seconds;
  // A missing bill, a missing date and a date of zero seconds all end here. Passing this check
  // also tells the compiler that bill is defined below.
  if (!seconds) {
    return (
      <NavigationContainer title="Preparing your bill...">
        <NoBill />
      </NavigationContainer>
    );
  }
  return (
    <BillPDF
      billType={bill.bexBillAvailable ? BillType.Bex : BillType.Exstream}
      invoiceDateSeconds={seconds}
    />
  );
}
