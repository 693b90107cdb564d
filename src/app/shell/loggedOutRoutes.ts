import { lazy } from 'react';
import type { RouteEntry } from '@/app/navigation';
import { AuthLandingScreen } from '@/auth/landing/AuthLandingScreen';
import { LogInScreen } from '@/auth/login/LogInScreen';
import { LoggedOutRoutes } from '@/auth/routeNames';

// Its form brings more code than the first screen should wait for.
const ResetPasswordScreen = lazy(() => import('@/auth/resetPassword/ResetPasswordScreen'));

/** Everything that a logged-out customer can reach. */
export const LoggedOutAuthNavigation: RouteEntry[] = [
  {
    name: LoggedOutRoutes.Authenticate,
    get component() {
      return AuthLandingScreen;
    },
  },
  {
    name: LoggedOutRoutes.LogIn,
    get component() {
      return LogInScreen;
    },
  },
  {
    name: LoggedOutRoutes.ResetPassword,
    get component() {
      return ResetPasswordScreen;
    },
    options: { presentation: 'modal' },
  },
];
