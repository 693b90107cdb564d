import { useNavigateOnPress } from '@/components/hooks';
import { Button } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';
import { MessageScreen } from '../../shared/components/MessageScreen';
import { WalletRoutes } from '../routeNames';

/** Shown when an old link leads to a card or payment that no longer exists. */
export const Missing = ({ what }: { what: 'card' | 'payment' }) => (
  <MessageScreen
    picture={NotFoundIllustration}
    title={`We can't find this ${what}`}
    text="Your Cashback Card page shows all that you have."
  >
    <Button onPress={useNavigateOnPress(WalletRoutes.Dashboard)}>Go to your Cashback Card</Button>
  </MessageScreen>
);
