/*
 * Tells the customer that turning on notifications failed, and offers a way back.
 * usePermissionRequest opens it for failures, except when the outcome is unconfirmed.
 */
import { useGoBack } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';

export const TEST = { SCREEN: 'push-notification-error-screen' };

export function PushNotificationsPermissionRequestError() {
  const { handleGoBack } = useGoBack();
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={ErrorIllustration}
      title="Sorry, please try again later"
      text="Failed to enable push notifications."
    >
      <Button onPress={handleGoBack}>Back</Button>
    </MessageScreen>
  );
}
