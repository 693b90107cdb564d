import { useNavigateOnPress } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../routeNames';

/** Shown when an old link leads to a card, payment or auto top-up that no longer exists. */
export const Missing = ({ what }: { what: 'card' | 'payment' | 'auto top up' }) => (
  <MessageScreen
    picture={NotFoundIllustration}
    title={`We can't find this ${what}`}
    text="Your Cashback Card page shows all that you have."
  >
    <Button onPress={useNavigateOnPress(WalletRoutes.Dashboard)}>Go to your Cashback Card</Button>
  </MessageScreen>
);
