import { useNavigateOnPress } from '@/components/hooks';
import { ListKit } from '@/components/list-kit';
import { PaymentIcon } from '@/design-system/icons';
import { BillsRoutes } from '../routeNames';

export const TEST = { PAY: 'make-a-payment' };

export const BillPayment = () => (
  <ListKit.Container.Grouped topSeparator bottomSeparator>
    <ListKit.Row.Navigate
      testID={TEST.PAY}
      icon={PaymentIcon}
      title="Make a payment"
      onPress={useNavigateOnPress(BillsRoutes.PaymentForm)}
    />
  </ListKit.Container.Grouped>
);
