/*
 * Asks for confirmation before logging out and, where the phone allows it, offers a milder choice.
 * getOffer turns the secure access state into a text, a test ID ending and perhaps an extra
 * action. The component draws them in a sheet and hands the chosen result to
 * useLogoutConfirmation, which closes the sheet and runs the action. Whether the sheet is open is
 * shared state, so other screens can open it and it outlives this component.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSetShowLogoutConfirmation } from '@/core/session/state/logoutConfirmation';
import {
  SecureAccessType,
  useSecureAccessState,
  type SecureAccessState,
} from '@/core/session/state/appPreferences';
import { ActionSheet } from '@/components/action-sheet';
import { Button, IconButton, makeStyles, Typography } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { LogoutIllustration } from '@/design-system/illustrations';
import { LogoutConfirmationResult, useLogoutConfirmation } from './useLogoutConfirmation';

const SHEET = 'settings-more-screen-logout-confirmation';
/**
 * The last two are prefixes: the suffix of the offer or the name of a result is added when
 * rendering.
 */
export const TEST = {
  SHEET,
  CLOSE: `${SHEET}-close-button`,
  DESCRIPTION: `${SHEET}-desc-`,
  ACTION: `${SHEET}-button-action-`,
};

/**
 * The words for a kind of unlock: accessType names the feature, accessTypeAlt completes "using
 * your …", and suffix ends the description's test ID. Touch ID, for example, gives "With Touch ID"
 * and "using your fingerprint".
 */
const words = {
  [SecureAccessType.FACE_ID]: { accessType: 'Face ID', accessTypeAlt: 'face', suffix: 'FaceID' },
  [SecureAccessType.TOUCH_ID]: { accessType: 'Touch ID', accessTypeAlt: 'fingerprint', suffix: 'TouchID' },
  [SecureAccessType.FINGERPRINT]: {
    accessType: 'fingerprint',
    accessTypeAlt: 'fingerprint',
    suffix: 'Fingerprint',
  },
  [SecureAccessType.PIN]: { accessType: 'PIN', accessTypeAlt: 'PIN', suffix: 'PIN' },
};

/** The alternative to logging out, which depends on the phone's screen lock and the app lock. */
function getOffer({ configured, enabled, type }: SecureAccessState) {
  // Checked first, because without a screen lock on the phone the app lock can't be offered, even
  // if enabled is still true. No action is returned, so logging out is the sheet's one choice.
  if (!configured) {
    return { suffix: 'NotConfigured', description: 'Please confirm you want to leave the app.' };
  }
  // Covers both null, when the customer has never chosen, and false, when they turned the lock
  // off.
  if (!enabled) {
    return {
      suffix: 'Disabled',
      description:
        'Enabling Secure ID will keep your account secure and only you will be able to unlock the app.\n\nWe recommend enabling Secure ID.',
      action: { label: 'Enable Secure ID', result: LogoutConfirmationResult.ENABLE_SECURE_ID },
    };
  }
  // The app lock can be on while its type is unknown. The text then speaks of a PIN.
  const { accessType, accessTypeAlt, suffix } = words[type ?? SecureAccessType.PIN];
  // The test ID tells the unknown type from a real PIN: both show the PIN text, but the first ends
  // in NotConfigured and the second in PIN. Locking is offered in both cases.
  return {
    suffix: type ? suffix : 'NotConfigured',
    description: `With ${accessType}, there's no need to log out. Instead you can keep your app secure by locking it and accessing it next time using your ${accessTypeAlt}.\n\nIf you choose to fully log out, you'll need to use your password next time you access the app.`,
    action: { label: 'Lock the app', result: LogoutConfirmationResult.LOCK_APP },
  };
}

/** Confirms the log-out, and offers to lock the app instead. */
export function LogoutConfirmation() {
  const styles = useStyles();
  const { isVisible, dismiss, confirm } = useLogoutConfirmation();
  const [secureAccess] = useSecureAccessState();
  const { suffix, description, action } = getOffer(secureAccess);
  const logOut = LogoutConfirmationResult.LOG_OUT;
  // Locking the app unmounts this screen with the sheet open. The sheet must not be open when the screen returns.
  const setVisible = useSetShowLogoutConfirmation();
  // The effect does nothing on mount; its cleanup closes the sheet on unmount.
  useEffect(() => () => setVisible(false), [setVisible]);

  // Log out is the filled main button when it stands alone, and a plain text button below the
  // offered action otherwise.
  return (
    <ActionSheet label="Log out" visible={isVisible} onDismiss={dismiss}>
      <View testID={TEST.SHEET} style={styles.sheet}>
        <View style={styles.close}>
          <IconButton testID={TEST.CLOSE} icon={CloseMediumIcon} label="Close" onPress={dismiss} />
        </View>
        <LogoutIllustration width={200} height={122} style={styles.picture} />
        <Typography variant="h3" role="heading" textAlign="center" gutterBottom>
          Are you sure you want to logout?
        </Typography>
        <Typography testID={TEST.DESCRIPTION + suffix} textAlign="center" style={styles.description}>
          {description}
        </Typography>
        {action && (
          <Button testID={TEST.ACTION + action.result} onPress={() => confirm(action.result)}>
            {action.label}
          </Button>
        )}
        <Button
          mode={action ? 'text' : 'contained'}
          testID={TEST.ACTION + logOut}
          onPress={() => confirm(logOut)}
        >
          Log me out
        </Button>
      </View>
    </ActionSheet>
  );
}

/**
 * The close button is taken out of the layout and raised by its zIndex, so that the content after
 * it doesn't cover it. The larger top padding leaves room for it.
 */
const useStyles = makeStyles((theme) => ({
  sheet: { padding: theme.spacing(2), paddingTop: theme.spacing(4) },
  close: { position: 'absolute', top: theme.spacing(1), right: theme.spacing(1), zIndex: 1 },
  picture: { alignSelf: 'center', marginBottom: theme.spacing(3) },
  description: { marginBottom: theme.spacing(3) },
}));
