/*
 * Lays out the invitation to turn on the app lock, with an icon and texts that fit the phone's
 * kind of unlock. The state and the actions come from `useSecureAccessSetup`, and the wording from
 * `texts`. Confirming asks for the unlock, while the close button and "Maybe later" share one way
 * out.
 */
import { StatusBar, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BiometricsIcon } from '@/auth/components/BiometricsIcon';
import { Button, IconButton, makeDynamicStyles, surfaces, Typography, useTheme } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { texts } from './texts';
import { useSecureAccessSetup } from './useSecureAccessSetup';

export const TEST = { CONFIRM: 'SecureAccessSetupConfirm' };

/** Invites the customer, once, to turn on the app lock, which asks for the phone's own unlock. */
export function SecureAccessSetupScreen() {
  const styles = useStyles();
  // The status bar lies over the screen's own background, so its text has to contrast with the
  // theme: light on dark, and dark on light.
  const { dark } = useTheme();
  const { type, isAsking, turnOn, dismiss } = useSecureAccessSetup();
  // The hook replaces a missing type with the PIN, so this lookup needs no fallback.
  const { heading, copy, button } = texts[type];
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar animated barStyle={dark ? 'light-content' : 'dark-content'} />
      <View style={styles.close}>
        <IconButton icon={CloseMediumIcon} label="Close" onPress={dismiss} />
      </View>
      <BiometricsIcon type={type} size={64} />
      <Typography variant="h2" role="heading" textAlign="center" gutterBottom style={styles.heading}>
        {heading}
      </Typography>
      <Typography textAlign="center">{copy}</Typography>
      <View style={styles.buttons}>
        <Button testID={TEST.CONFIRM} loading={isAsking} onPress={turnOn}>
          {button}
        </Button>
        <Button mode="text" size="small" disabled={isAsking} onPress={dismiss}>
          Maybe later
        </Button>
      </View>
    </SafeAreaView>
  );
}

/**
 * The close button is positioned absolutely, so it doesn't push the centred content down. The
 * buttons stretch because the screen's `alignItems` would otherwise shrink them to their text.
 */
const useStyles = makeDynamicStyles((theme) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: theme.spacing(3),
    backgroundColor: surfaces.raised,
  },
  close: { position: 'absolute', top: theme.spacing(1.75), right: theme.spacing(1.75) },
  heading: { marginTop: theme.spacing(3) },
  buttons: { alignSelf: 'stretch', gap: theme.spacing(1), margin: theme.spacing(3) },
}));
