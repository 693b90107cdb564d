import { useNavigateOnPress } from '@/components/hooks';
import { Alert, Typography } from '@/design-system/first';
import { CardsRoutes } from '../routeNames';

/** Opens the wallet's cards, where the customer can block the card. */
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
