import { lazy } from 'react';
import type { RouteEntry } from '@/core/navigation';
import { AuthLandingScreen } from '@/auth/landing/AuthLandingScreen';
import { LogInScreen } from '@/auth/login/LogInScreen';
import { LoggedOutRoutes } from '@/core/session/routeNames';

// Loaded on demand, so that the first screen doesn't load the code for forms.
const ResetPasswordScreen = lazy(() => import('@/auth/resetPassword/ResetPasswordScreen'));

/** All routes for logged-out customers. */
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
