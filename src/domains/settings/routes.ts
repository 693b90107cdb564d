import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { AppSettings } from './app-settings/AppSettings';
import { DarkModeScreen } from './dark-mode/DarkModeScreen';
import { MoreScreen } from './more/MoreScreen';
import { SettingsRoutes } from './routeNames';
import { SecureAccessSetupScreen } from './secure-access/SecureAccessSetupScreen';

export const SetingsNavigation: RouteEntry[] = [
  {
    name: SettingsRoutes.Root,
    getComponent: () => MoreScreen,
    link: 'account',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.AccountSettings,
    getComponent: () => NotBuiltScreen,
    link: 'account/settings',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.Password,
    getComponent: () => NotBuiltScreen,
    link: 'account/update-password',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.MeterReadingReminders,
    getComponent: () => NotBuiltScreen,
    link: 'account/settings/email-preferences/meter-reading-reminders',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.AppSettings,
    getComponent: () => AppSettings,
    link: 'settings/app',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.DarkMode,
    getComponent: () => DarkModeScreen,
    link: 'settings/app/dark-mode',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.BillingPreferences,
    getComponent: () => NotBuiltScreen,
    link: 'billing-preferences',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.BillingPreferencesSuccess,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.SecureAccessSetup,
    getComponent: () => SecureAccessSetupScreen,
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.EmailUpdate,
    getComponent: () => NotBuiltScreen,
    link: 'account/update-email',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.EmailVerificationSent,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.MobileUpdate,
    getComponent: () => NotBuiltScreen,
    link: 'account/update-mobile',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.LandlineUpdate,
    getComponent: () => NotBuiltScreen,
    link: 'account/update-landline',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.ProcessingMobileUpdate,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
];
