/*
 * Stands in for the app while it is locked, and shows one of three states that useUnlock reports:
 * stopped, waiting for a press, or authenticating. SecureAccessGuard mounts it and passes an
 * onSuccess that clears the lock. The corner icon lets a customer who can't unlock log out
 * instead.
 */
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { Icon } from '@/auth/components/BiometricsIcon';
import { LogoutIcon } from '@/auth/components/LogoutIcon';
import { RootContainer } from '@/auth/components/RootContainer';
import { logout } from '@/core/session/logout';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { Button, Loader, makeStyles, Typography } from '@/design-system/first';
import { ReloadIcon, UnlockIcon } from '@/design-system/icons';
import { useUnlock } from './useUnlock';

export const TEST = {
  SCREEN: 'biometrics-prompt',
  FAILED: 'biometrics-prompt-failed',
  UNLOCK_BUTTON: 'biometrics-prompt-unlock-button',
};

/** The lock screen. */
export function BiometricsPrompt({ onSuccess }: { onSuccess: () => void }) {
  const styles = useStyles();
  // The type is null when the phone has no screen lock, and then no icon is shown.
  const { type } = useAtomValue(secureAccessAtom);
  // hasStopped is tested before isManual, so after a stopped attempt the button reads 'Try again'
  // even if the first one was started by hand. While neither is set there is no button, only the
  // loader.
  const { hasStopped, isManual, unlock } = useUnlock(onSuccess);
  return (
    <RootContainer
      testID={TEST.SCREEN}
      topRight={<LogoutIcon onPress={logout} />}
      middle={
        type && (
          <View style={styles.middle}>
            <Icon type={type} />
          </View>
        )
      }
    >
      <View style={styles.action} testID={hasStopped ? TEST.FAILED : undefined}>
        {hasStopped ? (
          <Button icon={ReloadIcon} onPress={unlock}>
            Try again
          </Button>
        ) : isManual ? (
          <Button testID={TEST.UNLOCK_BUTTON} icon={UnlockIcon} onPress={unlock}>
            Unlock the app
          </Button>
        ) : (
          <>
            <Loader />
            <Typography textAlign="center" style={styles.text}>
              Authenticating...
            </Typography>
          </>
        )}
      </View>
    </RootContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  middle: { alignItems: 'center' },
  // The same height in each state, so that nothing above it moves.
  action: { minHeight: 76, justifyContent: 'flex-end' },
  text: { marginTop: theme.spacing(3), marginBottom: theme.spacing(1) },
}));
