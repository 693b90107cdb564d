/*
 * Connects the settings routes to their screens and says how each one opens. Entries with a
 * `stack` belong to the More tab, and those without one are presented as modals. A `link` gives
 * the path that leads to a screen; screens that merely follow a step in the app have none.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { AccountSettingsScreen } from './account/AccountSettingsScreen';
import { AppSettings } from './app-settings/AppSettings';
import { BillingPreferencesScreen } from './billing-preferences/BillingPreferencesScreen';
import { BillingPreferencesSuccess } from './billing-preferences/BillingPreferencesSuccess';
import { DarkModeScreen } from './dark-mode/DarkModeScreen';
import { EmailUpdateScreen } from './email/EmailUpdateScreen';
import { EmailVerificationSent } from './email/EmailVerificationSent';
import { MoreScreen } from './more/MoreScreen';
import { PasswordScreen } from './password/PasswordScreen';
import { LandlineUpdate } from './phone-numbers/LandlineUpdate';
import { MobileUpdate } from './phone-numbers/MobileUpdate';
import { ProcessingMobileUpdate } from './phone-numbers/ProcessingMobileUpdate';
import { MeterReadingReminders } from './reading-reminders/MeterReadingReminders';
import { SettingsRoutes } from './routeNames';
import { SecureAccessSetupScreen } from './secure-access/SecureAccessSetupScreen';

/**
 * Each name may stand here once, since it identifies the screen. A new screen needs its route in
 * `SettingsRoutes` as well as an entry here.
 */
export const SetingsNavigation: RouteEntry[] = [
  {
    name: SettingsRoutes.Root,
    getComponent: () => MoreScreen,
    link: 'account',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.AccountSettings,
    getComponent: () => AccountSettingsScreen,
    link: 'account/settings',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.Password,
    getComponent: () => PasswordScreen,
    link: 'account/update-password',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.MeterReadingReminders,
    // The reminder row in `EmailPreferences` also leads here. That row depends on a feature flag,
    // but this entry and its link don't.
    getComponent: () => MeterReadingReminders,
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
    getComponent: () => BillingPreferencesScreen,
    link: 'billing-preferences',
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.BillingPreferencesSuccess,
    // Has no link, because it confirms a change made on the form before it. The optional
    // `billingType` parameter comes from `SettingsRoutes`.
    getComponent: () => BillingPreferencesSuccess,
    // A swipe would lead back into the form.
    options: { gestureEnabled: false },
    stack: TabRoutes.More,
  },
  {
    name: SettingsRoutes.SecureAccessSetup,
    // An invitation rather than a place in the More tab, so it has neither a stack nor a link.
    getComponent: () => SecureAccessSetupScreen,
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.EmailUpdate,
    getComponent: () => EmailUpdateScreen,
    link: 'account/update-email',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.EmailVerificationSent,
    getComponent: () => EmailVerificationSent,
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.MobileUpdate,
    // `useUpdateMobile` reads `onUpdated` from this route's parameters, and the link here must
    // keep working with that hook.
    getComponent: () => MobileUpdate,
    link: 'account/update-mobile',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.LandlineUpdate,
    getComponent: () => LandlineUpdate,
    link: 'account/update-landline',
    options: { presentation: 'modal' },
  },
  {
    name: SettingsRoutes.ProcessingMobileUpdate,
    // `useUpdateMobile` navigates here right after starting the change, and again when it is done,
    // for customers who have left. The swipe is off, so it can't close the screen while the change
    // is being processed.
    getComponent: () => ProcessingMobileUpdate,
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
