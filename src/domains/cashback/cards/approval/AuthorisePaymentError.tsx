/*
 * Shows why a payment could not be authorised and offers one way back. The route brings the type
 * of error, which getErrorDetails turns into the title and description.
 */
import { useRouteParams } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';
import { CardsRoutes } from '../routeNames';
import { getErrorDetails } from './errorDetails';
import { useWayOut } from './useWayOut';

export const AuthorisePaymentErrorScreenTest = {
  screen: 'authorise-payment-error-screen',
  button: 'authorise-payment-error-button',
};

const SIZES = { 0: { width: 127, height: 100 }, 641: { width: 197, height: 155 } };

export function AuthorisePaymentError() {
  const { type, walletId } = useRouteParams(CardsRoutes.AuthorisePaymentError);
  // The button below calls useWayOut inside the JSX. It is a hook and must run on every render, so
  // the button can't simply be made conditional.
  const { title, description } = getErrorDetails(type);
  return (
    <MessageScreen
      testID={AuthorisePaymentErrorScreenTest.screen}
      picture={ErrorIllustration}
      sizes={SIZES}
      title={title}
      text={description}
    >
      <Button testID={AuthorisePaymentErrorScreenTest.button} onPress={useWayOut(walletId)}>
        Back
      </Button>
    </MessageScreen>
  );
}
