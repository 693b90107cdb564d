import { useNavigateOnPress } from '@/components/hooks';
import { Alert, Typography } from '@/design-system/first';
import { CardsRoutes } from '../routeNames';

/** Leads to the switch that blocks the card. */
export const FraudNotice = ({ walletId, testID }: { walletId: string; testID: string }) => (
  <Alert
    variant="info"
    icon
    testID={testID}
    onPress={useNavigateOnPress(CardsRoutes.WalletCards, { walletId })}
  >
    <Typography variant="h5">Not you?</Typography>
    <Typography>
      If you suspect this payment attempt is fraudulent, please block your card and reach out to QV customer
      services.
    </Typography>
  </Alert>
);
