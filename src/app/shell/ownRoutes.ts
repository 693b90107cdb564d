import { AccountProcessingScreen } from '@/app/account/AccountProcessingScreen';
import { AccountRoutes } from '@/app/account/routeNames';
import { fullScreenOptions, GlobalModalRoutes, type RouteEntry } from '@/app/navigation';
import { LoggedInAuthRoutes, SecureAccessRoutes, SessionExpiredRoutes } from '@/auth/routeNames';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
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
      return NotBuiltScreen;
    },
    options: fullScreenOptions,
  },
  {
    name: SessionExpiredRoutes.Retry,
    get component() {
      return NotBuiltScreen;
    },
    options: fullScreenOptions,
  },
  {
    name: SecureAccessRoutes.OTPRequest,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: SecureAccessRoutes.PasswordVerification,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: LoggedInAuthRoutes.UpgradeRequired,
    get component() {
      return NotBuiltScreen;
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
