import type { BillingCommunicationPreference } from '@/app/graphql/schema.generated';
import { route } from '@/app/navigation/route';
import { SessionSettingsRoutes } from '@/auth/session/routeNames';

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
  ProcessingMobileUpdate: route<{ isLoading: boolean; hasFailed?: boolean }>('ProcessingMobileUpdate'),
};

export default SettingsRoutes;
