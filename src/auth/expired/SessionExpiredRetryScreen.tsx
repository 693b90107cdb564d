/*
 * Holds the customer on an error message with a retry button and a log-out icon. A press runs
 * retry from useRetry, whose isBusy disables the button and changes its icon and label. The same
 * hook closes the screen once a new token arrives.
 */
import { useAndroidBackButton } from '@/core/platform/back-button';
import { ErrorDisplay } from '@/auth/components/ErrorDisplay';
import { LogoutIcon } from '@/auth/components/LogoutIcon';
import { RootContainer } from '@/auth/components/RootContainer';
import { logout } from '@/core/session/logout';
import { Button, Loader } from '@/design-system/first';
import { ReloadIcon } from '@/design-system/icons';
import { useRetry } from './useRetry';

export const TEST = { SCREEN: 'session-retry-screen', RETRY_BUTTON: 'session-retry-screen-retry-button' };

const ERROR = {
  message: 'Session expired',
  description: 'Sorry, we were unable to restore your session. Please try again.',
};

/** Covers the app while the session can't be renewed, and offers a retry. */
export function SessionExpiredRetryScreen() {
  const { isBusy, retry } = useRetry();
  // Returning true marks the back key as handled, so it can't uncover the app behind this screen.
  useAndroidBackButton(() => true);
  return (
    <RootContainer
      testID={TEST.SCREEN}
      topRight={<LogoutIcon onPress={logout} />}
      middle={<ErrorDisplay error={ERROR} />}
    >
      <Button
        testID={TEST.RETRY_BUTTON}
        icon={isBusy ? BusyIcon : ReloadIcon}
        disabled={isBusy}
        onPress={retry}
      >
        {isBusy ? 'Retrying...' : 'Try again'}
      </Button>
    </RootContainer>
  );
}

/**
 * Defined at module level because a component created during render would be a new type each time
 * and remount the loader.
 */
const BusyIcon = ({ color, ...size }: { color: string; width: number; height: number }) => (
  <Loader color={color} style={size} />
);
