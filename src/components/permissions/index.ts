import {
  getCameraPermission,
  getNotificationPermission,
  requestNotificationPermission,
  type NotificationKind,
  type PermissionStatus,
} from '@/core/platform/permissions';

export const RESULTS = {
  GRANTED: 'granted',
  /** Not granted yet, but the app may still ask. */
  DENIED: 'denied',
  /** Not granted: only the phone's settings can change that. */
  BLOCKED: 'blocked',
  UNAVAILABLE: 'unavailable',
} as const satisfies Record<string, PermissionStatus>;

type Check = () => Promise<PermissionStatus>;

const is = (wanted: PermissionStatus) => async (check: Check) => (await check()) === wanted;

export const isGranted = is(RESULTS.GRANTED);
export const isDenied = is(RESULTS.DENIED);
export const isBlocked = is(RESULTS.BLOCKED);

export const getCameraPermissions: Check = getCameraPermission;

export const getPushNotificationsPermissions = async () => ({ status: await getNotificationPermission() });

/** Shows the phone's permission prompt, if the phone still allows one. */
export const requestPushNotificationsPermission = async (kinds: NotificationKind[]) => ({
  status: await requestNotificationPermission(kinds),
});
