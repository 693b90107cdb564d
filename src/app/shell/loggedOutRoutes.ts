import type { RouteEntry } from '@/app/navigation';
import { AuthLandingScreen } from '@/auth/landing/AuthLandingScreen';
import { LogInScreen } from '@/auth/login/LogInScreen';
import { ResetPasswordScreen } from '@/auth/resetPassword/ResetPasswordScreen';
import { LoggedOutRoutes } from '@/auth/routeNames';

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
