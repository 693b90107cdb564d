import { lazy } from 'react';
import type { RouteEntry } from '@/core/navigation';
import { AuthLandingScreen } from '@/auth/landing/AuthLandingScreen';
import { LogInScreen } from '@/auth/login/LogInScreen';
import { LoggedOutRoutes } from '@/core/session/routeNames';

// Its form brings more code than the first screen should wait for.
const ResetPasswordScreen = lazy(() => import('@/auth/resetPassword/ResetPasswordScreen'));

/** Everything that a logged-out customer can reach. */
export const LoggedOutAuthNavigation: RouteEntry[] = [
  {
    name: LoggedOutRoutes.Authenticate,
    getComponent: () => AuthLandingScreen,
  },
  {
    name: LoggedOutRoutes.LogIn,
    getComponent: () => LogInScreen,
  },
  {
    name: LoggedOutRoutes.ResetPassword,
    getComponent: () => ResetPasswordScreen,
    options: { presentation: 'modal' },
  },
];
