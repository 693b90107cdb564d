/*
 * Shows a single row that opens the payment form. It passes no amount, so the form starts from the
 * balance that it loads itself.
 */
import { useNavigateOnPress } from '@/components/hooks';
import { GroupedListContainer } from '@/components/list-kit';
import { NavigateRow } from '@/components/rows';
import { PaymentIcon } from '@/design-system/icons';
import { BillsRoutes } from '../routeNames';

export const TEST = { PAY: 'make-a-payment' };

export const BillPayment = () => (
  <GroupedListContainer topSeparator bottomSeparator>
    <NavigateRow
      testID={TEST.PAY}
      icon={PaymentIcon}
      title="Make a payment"
      onPress={useNavigateOnPress(BillsRoutes.PaymentForm)}
    />
  </GroupedListContainer>
);
