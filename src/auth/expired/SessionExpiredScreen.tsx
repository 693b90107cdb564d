/*
 * Tells the customer that the session is over and leads to logout through the button, the back key
 * or a move to the background. The corner icon leads there too, but asks for confirmation first.
 */
import { useAndroidBackButton } from '@/core/platform/back-button';
import { ErrorDisplay } from '@/auth/components/ErrorDisplay';
import { LogoutIcon } from '@/auth/components/LogoutIcon';
import { RootContainer } from '@/auth/components/RootContainer';
import { logout } from '@/core/session/logout';
import { useLogoutOnAppBackground } from '@/core/session/useLogoutOnAppBackground';
import { Button } from '@/design-system/first';
import { LogInIcon } from '@/design-system/icons';

export const TEST = { SCREEN: 'session-expired-screen', LOGIN_BUTTON: 'session-expired-screen-login-button' };

const ERROR = {
  message: 'Session expired',
  description: 'Sorry, your session has expired. Please log in again.',
};

/** The session can't be renewed, so every way off this screen logs out. */
export function SessionExpiredScreen() {
  useLogoutOnAppBackground();
  // The handler has to answer at once, so it starts the log-out without waiting for it. Returning
  // true keeps the key from also navigating back.
  useAndroidBackButton(() => {
    void logout();
    return true;
  });
  return (
    <RootContainer
      testID={TEST.SCREEN}
      topRight={<LogoutIcon onPress={logout} />}
      middle={<ErrorDisplay error={ERROR} />}
    >
      <Button testID={TEST.LOGIN_BUTTON} icon={LogInIcon} onPress={logout}>
        Log in
      </Button>
    </RootContainer>
  );
}
