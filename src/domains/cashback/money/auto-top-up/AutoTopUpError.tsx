/*
 * Tells the customer why an automatic top-up failed, choosing between two fixed messages by the
 * `type` in the route. The button only goes back to the previous screen; it doesn't repeat a
 * request itself.
 */
import { useNavigation, useRouteParams } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { ErrorIllustration, PaymentFailedIllustration } from '@/design-system/illustrations';
import { MoneyRoutes } from '../routeNames';
import { ErrorType } from './kinds';

export const TEST = { SCREEN: 'auto-topup-error-screen' };

const cardFailure = {
  picture: PaymentFailedIllustration,
  title: 'Card validation failed',
  text: 'Your card failed 3DS verification. Please try again. If the problem persists it is likely that the payment is being refused by your bank.',
};

/**
 * The fallback for every type other than a failed card validation, including a missing one, so a
 * new error type shows this text until it gets its own case.
 */
const otherFailure = {
  picture: ErrorIllustration,
  title: 'Your auto topup failed',
  text: 'Sorry, please try again later',
};

export function AutoTopUpError() {
  const { type } = useRouteParams(MoneyRoutes.AutoTopUpError);
  const { goBack } = useNavigation();
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      {...(type === ErrorType.CARD_VALIDATION_FAILURE ? cardFailure : otherFailure)}
    >
      <Button onPress={goBack}>Try again</Button>
    </MessageScreen>
  );
}
