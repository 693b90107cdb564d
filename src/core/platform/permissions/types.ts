/** "denied" may still be asked for. "blocked" can be changed in the phone's settings alone. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type NotificationKind = 'alert' | 'sound' | 'badge';
