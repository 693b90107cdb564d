import type { RouteProp } from '@react-navigation/native';
import { NavigationContainer } from '@/components/navigation-container';
import type { AccountBill } from '../list/billRules';
import { BillPDF } from './BillPDF';
import { BillType } from './getBillPDFData';
import { NoBill } from './NoBill';

type Props = { route: RouteProp<{ BillDetails: { bill: AccountBill } | undefined }> };

export function BillDetailsScreen({ route }: Props) {
  const bill = route.params?.bill;
  const seconds = bill?.invoiceDate?.seconds;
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
