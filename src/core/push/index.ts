export {
  deleteLeftPushToken,
  dropPushToken,
  getInitialMessage as getNotificationFromQuitState,
  getPushToken as getToken,
  subscribeToBackgroundMessages as handleBackgroundNotifications,
  subscribeToForegroundMessages as handleForegroundNotifications,
  subscribeToOpenedMessages as onNotificationOpenFromBackgroundState,
  subscribeToPushToken as handleTokenRefresh,
  type PushMessage,
} from '@/core/platform/push';
export { inAppNotificationAtom, keepMessages } from './inAppNotification';
export { usePushNotificationCallback } from './usePushNotificationCallback';
