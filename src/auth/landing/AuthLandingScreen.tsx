/*
 * Offers a logged-out customer the password login or the way to a new password. Above the buttons
 * it shows an error from the route's params or, failing that, a note that a link is waiting. Each
 * button reports its press to analytics and then navigates.
 */
import { useRoute } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { deepLinkAtom, useNavigation } from '@/core/navigation';
import { exitApp, useAndroidBackButton } from '@/core/platform/back-button';
import { useTrackChangePasswordCtaClicked, useTrackLoginWithPasswordCtaClicked } from '@/auth/analytics';
import { ErrorDisplay, type DisplayedError } from '@/auth/components/ErrorDisplay';
import { RootContainer } from '@/auth/components/RootContainer';
import { useSetUserAgent } from '@/auth/login/userAgent';
import { LoggedOutRoutes } from '@/core/session/routeNames';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { LogInIcon, PadlockIcon } from '@/design-system/icons';
import { DeepLinkText } from './DeepLinkText';

export const TEST = {
  SCREEN: 'auth-authenticate-screen',
  LOGIN_BUTTON: 'auth-authenticate-screen-login-button',
};

export function AuthLandingScreen() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  // A route opened without params has undefined here, hence the empty object. The cast checks
  // nothing at run time, so whoever navigates here must pass an error of this shape.
  const { error } = (useRoute().params ?? {}) as { error?: DisplayedError };
  const pendingLink = useAtomValue(deepLinkAtom);
  const trackLogIn = useTrackLoginWithPasswordCtaClicked();
  const trackChangePassword = useTrackChangePasswordCtaClicked();
  useSetUserAgent();
  // The back key goes to exitApp instead of the navigation, so it doesn't lead back to an earlier
  // screen.
  useAndroidBackButton(exitApp);

  const logIn = () => {
    trackLogIn();
    navigate(LoggedOutRoutes.LogIn);
  };
  const createPassword = () => {
    trackChangePassword();
    navigate(LoggedOutRoutes.ResetPassword);
  };

  // An error takes precedence over a waiting link: with both present only the error shows, while
  // the link stays in its atom. With neither, the middle is undefined and RootContainer leaves out
  // its wrapper.
  return (
    <RootContainer
      testID={TEST.SCREEN}
      middle={error ? <ErrorDisplay error={error} /> : pendingLink ? <DeepLinkText /> : undefined}
    >
      <Button testID={TEST.LOGIN_BUTTON} icon={LogInIcon} onPress={logIn}>
        Log in with password
      </Button>
      <Button mode="text" onPress={createPassword}>
        <View style={styles.row}>
          <PadlockIcon size={20} />
          <Typography variant="small" style={styles.label}>
            Create a new password
          </Typography>
        </View>
      </Button>
    </RootContainer>
  );
}

const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1) },
  // Lets large type wrap.
  label: { flexShrink: 1 },
}));
