/*
 * Turns the phone's notification permission into what the customer sees. There is a spinner until
 * the permission is known and nothing if it is unavailable. Otherwise the cashback card's switch
 * appears, below a way to the phone's settings if the permission is off.
 */
import { useEffect, useState } from 'react';
import { captureException } from '@/core/crash';
import { openAppSettings } from '@/core/platform/links';
import type { PermissionStatus } from '@/core/platform/permissions';
import { BubbleKit } from '@/components/bubble-kit';
import { Separator } from '@/components/list-kit';
import { getPushNotificationsPermissions, RESULTS } from '@/components/permissions';
import { Box, Spinner, Text } from '@/design-system/second';
import { CashbackCard } from './CashbackCard';

/** The phone's permission for notifications, checked once at each visit. Undefined until it is known. */
function usePermission() {
  const [status, setStatus] = useState<PermissionStatus>();
  useEffect(() => {
    getPushNotificationsPermissions().then(
      (permission) => setStatus(permission.status),
      (error) => {
        // A failed check is reported and then treated as unavailable. Without a status the spinner
        // would never end.
        captureException(error, { tags: { namespace: 'settings' } });
        setStatus(RESULTS.UNAVAILABLE);
      },
    );
  }, []);
  return status;
}

export function PushNotifications() {
  const status = usePermission();
  if (status === RESULTS.UNAVAILABLE) return null;
  if (!status) {
    return (
      <Box p="$4" gap="$4">
        <Text highlight>Push notifications</Text>
        <Spinner />
      </Box>
    );
  }
  // BLOCKED and DENIED bring up the hint, while the switch needs exactly GRANTED. Another status
  // disables the switch without a hint.
  const isOff = status === RESULTS.BLOCKED || status === RESULTS.DENIED;
  return (
    <>
      {isOff && (
        <>
          <BubbleKit.Row.Navigate
            subtitle="Push notifications are currently disabled. Update your device settings and restart the qv app"
            onPress={openAppSettings}
          />
          <Separator />
        </>
      )}
      <CashbackCard isAllowed={status === RESULTS.GRANTED} />
    </>
  );
}
