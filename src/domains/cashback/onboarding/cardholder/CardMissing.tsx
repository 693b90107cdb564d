/*
 * Fills the screen with a picture, an explanation and one button to the Cashback dashboard, so
 * that an outdated link still leads somewhere. The text is the same whichever card was asked for.
 */
import { useNavigation } from '@/app/navigation';
import { Button } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';
import { MessageScreen } from '../../components/MessageScreen';
import { CashbackRoutes } from '../../routeNames';

/** A link can be older than its card. */
export function CardMissing() {
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      picture={NotFoundIllustration}
      title="We can't find this card"
      text="It may have been replaced since. Your Cashback Card page shows all that you have."
    >
      <Button onPress={() => navigate(CashbackRoutes.Dashboard)}>Go to your Cashback Card</Button>
    </MessageScreen>
  );
}
