/*
 * Reads the camera and notification permissions and asks for the latter, with each answer passed
 * through the same mapping of the library's status.
 */
import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  PERMISSIONS,
  requestNotifications,
  type PermissionStatus as NativeStatus,
} from 'react-native-permissions';
import type { NotificationKind, PermissionStatus } from './types';

export type { NotificationKind, PermissionStatus };

/** "limited" still lets the app do what it asked for. */
const read = (status: NativeStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

/**
 * Checking shows no prompt, so a 'denied' here may only mean that nobody has asked yet.
 */
export const getCameraPermission = async () =>
  read(await check(Platform.OS === 'ios' ? PERMISSIONS.IOS.CAMERA : PERMISSIONS.ANDROID.CAMERA));

export const getNotificationPermission = async () => read((await checkNotifications()).status);

export const requestNotificationPermission = async (kinds: NotificationKind[]) =>
  read((await requestNotifications(kinds)).status);
