export {
  deleteLeftPushToken,
  dropPushToken,
  getInitialMessage as getNotificationFromQuitState,
  subscribeToBackgroundMessages as handleBackgroundNotifications,
  subscribeToForegroundMessages as handleForegroundNotifications,
  subscribeToOpenedMessages as onNotificationOpenFromBackgroundState,
  subscribeToPushToken as handleTokenRefresh,
  type PushMessage,
} from '@/core/platform/push';
export { getToken } from './getToken';
export { inAppNotificationAtom, keepMessages } from './inAppNotification';
export { usePushNotificationCallback } from './usePushNotificationCallback';
