/*
 * Explains why a card top-up failed, with a title and paragraphs looked up from the reason in the
 * route, and offers a way back.
 */
import { useNavigation, useRouteParams } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button, Typography } from '@/design-system/first';
import { PaymentFailedIllustration } from '@/design-system/illustrations';
import { MoneyRoutes } from '../routeNames';
import { getErrorDetails } from './topUpErrors';

export const TopUpWalletErrorScreenTest = { Screen: 'top-up-error-screen' };

export function TopUpDebitCardError() {
  const { reason } = useRouteParams(MoneyRoutes.TopUpDebitCardError);
  const { goBack } = useNavigation();
  // Each paragraph's text is also its React key, so the paragraphs for one reason must differ from
  // each other.
  const { title, paragraphs } = getErrorDetails(reason);
  return (
    <MessageScreen
      testID={TopUpWalletErrorScreenTest.Screen}
      picture={PaymentFailedIllustration}
      title={title}
      text={paragraphs.map((paragraph) => (
        <Typography key={paragraph} textAlign="center">
          {paragraph}
        </Typography>
      ))}
    >
      <Button onPress={goBack}>Back</Button>
    </MessageScreen>
  );
}
