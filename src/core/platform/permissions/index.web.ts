/*
 * Answers the app's permission questions in a browser from the played phone's state, so the panel
 * or a test decides what the app is told. Only a notification request made while the state is
 * 'denied' opens a dialog.
 */
import { showDialog } from '../dialog';
import { phone } from '../phone-panel/phone';
import type { NotificationKind, PermissionStatus } from './types';

export type { NotificationKind, PermissionStatus };

export const getCameraPermission = async (): Promise<PermissionStatus> => phone.state.camera;

export const getNotificationPermission = async (): Promise<PermissionStatus> => phone.state.notifications;

/** Asks once, as phones do. If the question is closed without an answer, the app can ask again. */
export async function requestNotificationPermission(_kinds: NotificationKind[]): Promise<PermissionStatus> {
  if (phone.state.notifications !== 'denied') return phone.state.notifications;
  // Follows the order of the buttons below: "Allow" has index 2 and stores 'granted', while
  // "Close" has index 0 and leaves 'denied', so a later call asks again.
  const answers = ['denied', 'blocked', 'granted'] as const;
  const pressed = await showDialog({
    title: 'Allow QV to send you notifications?',
    buttons: [{ label: 'Close', role: 'cancel' }, { label: "Don't allow" }, { label: 'Allow' }],
  });
  phone.set({ notifications: answers[pressed]! });
  return phone.state.notifications;
}
