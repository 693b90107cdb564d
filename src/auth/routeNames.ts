/**
 * Names the screens around logging in, grouped by situation; as const makes every value a literal
 * type.
 */
export const LoggedOutRoutes = {
  Authenticate: 'Authenticate',
  LogIn: 'LogIn',
  ResetPassword: 'ResetPassword',
} as const;

export const SecureAccessRoutes = {
  OTPRequest: 'OTPRequest',
  PasswordVerification: 'PasswordVerification',
} as const;

export const SessionExpiredRoutes = {
  Expired: 'SessionExpiredExpired',
  Retry: 'SessionExpiredRetry',
} as const;

export const LoggedInAuthRoutes = {
  UpgradeRequired: 'UpgradeRequired',
} as const;
