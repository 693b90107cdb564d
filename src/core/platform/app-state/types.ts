/** "inactive" is the moment between the other two, or means that a call or a system dialog is in front of the app. */
export type AppState = 'active' | 'inactive' | 'background';
