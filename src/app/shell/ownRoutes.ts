import { AccountProcessingScreen } from '@/app/account/AccountProcessingScreen';
import { AccountRoutes } from '@/app/account/routeNames';
import { fullScreenOptions, GlobalModalRoutes, type RouteEntry } from '@/app/navigation';
import { SessionExpiredRetryScreen } from '@/auth/expired/SessionExpiredRetryScreen';
import { SessionExpiredScreen } from '@/auth/expired/SessionExpiredScreen';
import { OTPRequestScreen } from '@/auth/otp/OTPRequestScreen';
import { PasswordVerificationScreen } from '@/auth/password/PasswordVerificationScreen';
import { LoggedInAuthRoutes, SecureAccessRoutes, SessionExpiredRoutes } from '@/auth/routeNames';
import { UpgradeRequiredScreen } from '@/auth/upgrade/UpgradeRequiredScreen';
import { LoadingScreen } from './screens/LoadingScreen';
import { NoInternetConnectionScreen } from './screens/NoInternetConnectionScreen';
import { NotFoundScreen } from './screens/NotFoundScreen';

export const AccountNavigation: RouteEntry[] = [
  {
    name: AccountRoutes.Processing,
    get component() {
      return AccountProcessingScreen;
    },
    link: 'Account',
    options: { presentation: 'modal' },
  },
];

export const LoggedInAuthNavigation: RouteEntry[] = [
  {
    name: SessionExpiredRoutes.Expired,
    get component() {
      return SessionExpiredScreen;
    },
    options: fullScreenOptions,
  },
  {
    name: SessionExpiredRoutes.Retry,
    get component() {
      return SessionExpiredRetryScreen;
    },
    options: fullScreenOptions,
  },
  {
    name: SecureAccessRoutes.OTPRequest,
    get component() {
      return OTPRequestScreen;
    },
    // Closing it leads elsewhere than a swipe would.
    options: { presentation: 'modal', gestureEnabled: false },
  },
  {
    name: SecureAccessRoutes.PasswordVerification,
    get component() {
      return PasswordVerificationScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: LoggedInAuthRoutes.UpgradeRequired,
    get component() {
      return UpgradeRequiredScreen;
    },
    options: fullScreenOptions,
  },
];

export const DefaultNavigation: RouteEntry[] = [
  {
    name: GlobalModalRoutes.NotFound,
    get component() {
      return NotFoundScreen;
    },
    options: fullScreenOptions,
  },
  {
    name: GlobalModalRoutes.Loading,
    get component() {
      return LoadingScreen;
    },
    options: fullScreenOptions,
  },
  {
    name: GlobalModalRoutes.NoInternetConnectionScreen,
    get component() {
      return NoInternetConnectionScreen;
    },
    options: fullScreenOptions,
  },
];
