/** After "denied" the app can ask again. "blocked" can only be changed in the phone's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type NotificationKind = 'alert' | 'sound' | 'badge';
