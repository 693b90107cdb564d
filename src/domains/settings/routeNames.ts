export const SettingsRoutes = {
  Root: 'Settings',
  DarkMode: 'SettingsDarkMode',
  Password: 'SettingsPassword',
  EmailUpdate: 'SettingsEmailUpdate',
  EmailVerificationSent: 'SettingsEmailVerificationSent',
  MobileUpdate: 'SettingsMobileUpdate',
  LandlineUpdate: 'SettingsLandlineUpdate',
  SecureAccessSetup: 'SecureAccessSetup',
  MeterReadingReminders: 'MeterReadingReminders',
  AppSettings: 'AppSettings',
  AccountSettings: 'AccountSettings',
  BillingPreferences: 'BillingPreferences',
  BillingPreferencesSuccess: 'BillingPreferencesSuccess',
  ProcessingMobileUpdate: 'ProcessingMobileUpdate',
} as const;

export default SettingsRoutes;
