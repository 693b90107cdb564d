/*
 * Names the settings screens for navigation, together with the parameters that a screen accepts.
 */
import type { BillingCommunicationPreference } from '@/core/graphql/schema.generated';
import { route } from '@/core/navigation/route';
import { SessionSettingsRoutes } from '@/core/session/routeNames';

/**
 * The session's routes come first, so a key repeated below would replace theirs. `MobileUpdate`
 * and `SecureAccessSetup`, used by the settings screens, come from that spread.
 */
export const SettingsRoutes = {
  ...SessionSettingsRoutes,
  Root: route('Settings'),
  DarkMode: route('SettingsDarkMode'),
  Password: route('SettingsPassword'),
  EmailUpdate: route('SettingsEmailUpdate'),
  EmailVerificationSent: route('SettingsEmailVerificationSent'),
  LandlineUpdate: route('SettingsLandlineUpdate'),
  MeterReadingReminders: route('MeterReadingReminders'),
  AppSettings: route('AppSettings'),
  AccountSettings: route('AccountSettings'),
  BillingPreferences: route('BillingPreferences'),
  BillingPreferencesSuccess: route<{ billingType?: BillingCommunicationPreference }>(
    'BillingPreferencesSuccess',
  ),
  ProcessingMobileUpdate: route('ProcessingMobileUpdate'),
};
