import { getCameraPermissionsAsync } from 'expo-image-picker';
import {
  checkNotifications,
  requestNotifications,
  type PermissionStatus as NativeStatus,
} from 'react-native-permissions';
import type { NotificationKind, PermissionStatus } from './types';

export type { NotificationKind, PermissionStatus };

/** "limited" still lets the app do what it asked for. */
const read = (status: NativeStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

/** Android itself can't tell whether it would ask. The package whose camera it is remembers the last answer. */
export async function getCameraPermission(): Promise<PermissionStatus> {
  const { granted, canAskAgain } = await getCameraPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const getNotificationPermission = async () => read((await checkNotifications()).status);

export const requestNotificationPermission = async (kinds: NotificationKind[]) =>
  read((await requestNotifications(kinds)).status);
