import { getCameraPermissionsAsync } from 'expo-image-picker';
import {
  checkNotifications,
  requestNotifications,
  type PermissionStatus as NativeStatus,
} from 'react-native-permissions';
import type { NotificationKind, PermissionStatus } from './types';

export type { NotificationKind, PermissionStatus };

/** With a "limited" permission the app can still do what it needs. */
const read = (status: NativeStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

/**
 * Taken from the camera's package, which remembers the customer's last answer. Android itself can't say whether the
 * app may ask again.
 */
export async function getCameraPermission(): Promise<PermissionStatus> {
  const { granted, canAskAgain } = await getCameraPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const getNotificationPermission = async () => read((await checkNotifications()).status);

export const requestNotificationPermission = async (kinds: NotificationKind[]) =>
  read((await requestNotifications(kinds)).status);
