export {
  deleteLeftPushToken,
  dropPushToken,
  getInitialMessage,
  subscribeToOpenedMessages,
  subscribeToPushToken,
  type PushMessage,
} from '@/core/platform/push';
export { getToken } from './getToken';
export { inAppNotificationAtom, keepMessages } from './inAppNotification';
export { usePushNotificationCallback } from './usePushNotificationCallback';
