export {
  getInitialMessage as getNotificationFromQuitState,
  getPushToken as getToken,
  subscribeToBackgroundMessages as handleBackgroundNotifications,
  subscribeToForegroundMessages as handleForegroundNotifications,
  subscribeToOpenedMessages as onNotificationOpenFromBackgroundState,
  subscribeToPushToken as handleTokenRefresh,
} from '@/app/platform/push';
