import { route } from '@/core/navigation/route';
import type { OTPRequestParams } from './otpRequestParams';

export const LoggedOutRoutes = {
  Authenticate: route('Authenticate'),
  LogIn: route('LogIn'),
  ResetPassword: route('ResetPassword'),
};

export const SecureAccessRoutes = {
  OTPRequest: route<OTPRequestParams>('OTPRequest'),
  /** The ids of callbacks that the opening screen has stored. */
  PasswordVerification: route<{ onVerified?: string; onError?: string }>('PasswordVerification'),
};

export const SessionExpiredRoutes = {
  Expired: route('SessionExpiredExpired'),
  Retry: route('SessionExpiredRetry'),
};

export const LoggedInAuthRoutes = {
  UpgradeRequired: route('UpgradeRequired'),
};

/** Screens of the settings domain that the session opens itself. */
export const SessionSettingsRoutes = {
  SecureAccessSetup: route('SecureAccessSetup'),
  /** `onUpdated` is the id of a callback that the opening screen has stored. */
  MobileUpdate: route<{ onUpdated?: string }>('SettingsMobileUpdate'),
};
