/** What the session offers to screens. */
export { useAppLock } from './lock/useAppLock';
export { useSetUserAgent } from './login/userAgent';
export { useLogoutConfirmation } from './logoutConfirmation/useLogoutConfirmation';
export { useOTPResponse } from './otp/useOTPResponse';
export { usePasswordVerificationForm } from './password/usePasswordVerificationForm';
export { useVerifyPassword } from './password/useVerifyPassword';
export { useLogout } from './session/useLogout';
export { useLogoutOnAppBackground } from './session/useLogoutOnAppBackground';
export { useAccessToken, useAuthState, useIsRefreshingTokens, useRefreshToken } from './state/auth';
export { useRefreshTokens } from './tokens/useRefreshTokens';
