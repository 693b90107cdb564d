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
    get component() {
      return MoreScreen;
    },
    link: 'account',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.AccountSettings,
    get component() {
      return NotBuiltScreen;
    },
    link: 'account/settings',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.Password,
    get component() {
      return NotBuiltScreen;
    },
    link: 'account/update-password',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.MeterReadingReminders,
    get component() {
      return NotBuiltScreen;
    },
    link: 'account/settings/email-preferences/meter-reading-reminders',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.AppSettings,
    get component() {
      return AppSettings;
    },
    link: 'settings/app',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.DarkMode,
    get component() {
      return DarkModeScreen;
    },
    link: 'settings/app/dark-mode',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.BillingPreferences,
    get component() {
      return NotBuiltScreen;
    },
    link: 'billing-preferences',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.BillingPreferencesSuccess,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.SecureAccessSetup,
    get component() {
      return SecureAccessSetupScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.EmailUpdate,
    get component() {
      return NotBuiltScreen;
    },
    link: 'account/update-email',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.EmailVerificationSent,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.MobileUpdate,
    get component() {
      return NotBuiltScreen;
    },
    link: 'account/update-mobile',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.LandlineUpdate,
    get component() {
      return NotBuiltScreen;
    },
    link: 'account/update-landline',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.ProcessingMobileUpdate,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
];
