/*
 * Fills `FailureView` with the message for a missing connection and two ways on: the caller's
 * `onTryAgain`, and the phone's settings for the app. Opening the settings doesn't repeat the
 * request by itself.
 */
import { openAppSettings } from '@/core/platform/links';
import { Button, makeStyles, TextLink } from '@/design-system/first';
import { NoInternetIllustration } from '@/design-system/illustrations';
import { FailureView } from './FailureView';

/**
 * `NetworkError` has the same id, so a test that must tell the two apart has to look at the title.
 */
export const TEST = { SCREEN: 'custom-error-screen' };

export function ConnectionError({ onTryAgain }: { onTryAgain: () => void }) {
  const styles = useStyles();
  return (
    <FailureView
      testID={TEST.SCREEN}
      picture={<NoInternetIllustration width={64} height={64} />}
      title="Internet not reachable"
      text="It doesn't look like you're connected to the internet. Please check you are connected to your mobile or WiFi network. If you are, check the QV app has the mobile data option enabled in App Settings."
    >
      <TextLink textAlign="center" style={styles.link} onPress={onTryAgain}>
        Try again
      </TextLink>
      <Button onPress={() => void openAppSettings()}>Go to app settings</Button>
    </FailureView>
  );
}

const useStyles = makeStyles((theme) => ({ link: { alignSelf: 'center', padding: theme.spacing(1.5) } }));
