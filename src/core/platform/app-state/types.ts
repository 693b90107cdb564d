/** "inactive" is the moment between the two, or a call or the system's own window in front of the app. */
export type AppState = 'active' | 'inactive' | 'background';
