/*
 * Lists screens as route entries: a name, a function that returns the component, and the options
 * that decide how the screen opens. `screensOf` turns such entries into the screens of a
 * navigator, and `findPlaces` reads their names and links. The components are imported here
 * directly, so they load together with the lists and not when a screen first opens.
 */
import { AccountProcessingScreen } from '@/shell/account/AccountProcessingScreen';
import { AccountRoutes } from '@/shell/account/routeNames';
import { fullScreenOptions, GlobalModalRoutes, type RouteEntry } from '@/core/navigation';
import { SessionExpiredRetryScreen } from '@/auth/expired/SessionExpiredRetryScreen';
import { SessionExpiredScreen } from '@/auth/expired/SessionExpiredScreen';
import { OTPRequestScreen } from '@/auth/otp/OTPRequestScreen';
import { PasswordVerificationScreen } from '@/auth/password/PasswordVerificationScreen';
import { LoggedInAuthRoutes, SecureAccessRoutes, SessionExpiredRoutes } from '@/core/session/routeNames';
import { UpgradeRequiredScreen } from '@/auth/upgrade/UpgradeRequiredScreen';
import { LoadingScreen } from './screens/LoadingScreen';
import { NoInternetConnectionScreen } from './screens/NoInternetConnectionScreen';
import { NotFoundScreen } from './screens/NotFoundScreen';

/**
 * The one entry here with a link. It is a `modal` without an animation of its own, so in browsers
 * `Entrance` slides it up from the bottom, unless it is the first screen of its stack.
 */
export const AccountNavigation: RouteEntry[] = [
  {
    name: AccountRoutes.Processing,
    getComponent: () => AccountProcessingScreen,
    link: 'Account',
    options: { presentation: 'modal' },
  },
];

export const LoggedInAuthNavigation: RouteEntry[] = [
  {
    name: SessionExpiredRoutes.Expired,
    getComponent: () => SessionExpiredScreen,
    options: fullScreenOptions,
  },
  {
    name: SessionExpiredRoutes.Retry,
    getComponent: () => SessionExpiredRetryScreen,
    options: fullScreenOptions,
  },
  {
    name: SecureAccessRoutes.OTPRequest,
    getComponent: () => OTPRequestScreen,
    // No swipe: its close button may open another screen than the one beneath.
    options: { presentation: 'modal', gestureEnabled: false },
  },
  {
    name: SecureAccessRoutes.PasswordVerification,
    // Unlike the entry above, this one leaves the swipe at the navigator's default.
    getComponent: () => PasswordVerificationScreen,
    options: { presentation: 'modal' },
  },
  {
    name: LoggedInAuthRoutes.UpgradeRequired,
    getComponent: () => UpgradeRequiredScreen,
    options: fullScreenOptions,
  },
];

/**
 * None of these has a link, so `findPlaces` puts them in `stacksOf` but not in `linked`.
 */
export const DefaultNavigation: RouteEntry[] = [
  {
    name: GlobalModalRoutes.NotFound,
    getComponent: () => NotFoundScreen,
    options: fullScreenOptions,
  },
  {
    name: GlobalModalRoutes.Loading,
    getComponent: () => LoadingScreen,
    options: fullScreenOptions,
  },
  {
    name: GlobalModalRoutes.NoInternetConnectionScreen,
    getComponent: () => NoInternetConnectionScreen,
    options: fullScreenOptions,
  },
];
