/*
 * Draws the page that offers push notifications and leaves the decisions to usePermissionRequest.
 * The hook turns the phone's permission into flags for the button's text, the alert and the
 * loading state, and supplies the handlers for the buttons and the alert.
 */
import { MessageScreen } from '@/components/message-screen';
import { Alert, Button, Typography } from '@/design-system/first';
import { NotificationsIllustration } from '@/design-system/illustrations';
import { usePermissionRequest } from './usePermissionRequest';

export const TEST = { SCREEN: 'PUSH_NOTIFICATIONS_TEST', SUBMIT: 'PUSH_NOTIFICATIONS_SUBMIT' };

const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

/** Offers push notifications about card payments, once per phone. */
export function PermissionRequest() {
  // `canAllow` is false only while the permission is "denied". The button then says "Continue",
  // and pressing it makes the phone ask. With a granted or blocked permission it says "Allow
  // notifications" and turns the messages on for the account directly.
  const { canAllow, isBlocked, isBusy, allow, leave, openSettings } = usePermissionRequest();
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={NotificationsIllustration}
      sizes={SIZES}
      title="Get notified when you spend"
      text={
        <>
          <Typography textAlign="center">
            Enable push notifications to receive instant transaction alerts, details on your cashback earnings
            and more.
          </Typography>
          {isBlocked && (
            <Alert icon onPress={openSettings}>
              Your phone blocks notifications from QV. Tap here to allow them in its settings.
            </Alert>
          )}
        </>
      }
    >
      <Button testID={TEST.SUBMIT} loading={isBusy} onPress={allow}>
        {canAllow ? 'Allow notifications' : 'Continue'}
      </Button>
      <Button mode="text" size="small" onPress={leave}>
        Maybe later
      </Button>
    </MessageScreen>
  );
}
