/*
 * Draws the button and hides it while the feature's flag is off, so its users needn't check the
 * flag. The outer view takes `style` and the other view props, while the test ID and the label go
 * to the part that can be pressed. While `loading` is set, presses are blocked and a translucent
 * layer with a loader lies over the button.
 */
import { View, type ViewProps } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { DynamicValue, Loader, makeDynamicStyles, Pressable, Typography } from '@/design-system/first';
import { GooglePayLogo } from '@/design-system/illustrations';
import { colorsCommon, colorsDark } from '@/design-system/tokens';

type Props = Omit<ViewProps, 'children'> & { disabled?: boolean; loading?: boolean; onPress: () => void };

/** The button for Google Wallet, in the style that Google requires of all apps. */
export function AddToGoogleWalletButton({ disabled, loading, onPress, testID, style, ...others }: Props) {
  // Both hooks have to stay above the early return, so that their order is the same on each
  // render.
  const styles = useStyles();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_GOOGLE_WALLET, false);
  if (!isOffered) return null;
  return (
    <View {...others} style={[styles.place, style]}>
      <Pressable
        testID={testID}
        aria-label="Add to Google Pay"
        aria-busy={loading}
        disabled={disabled || loading}
        style={[styles.pill, disabled && styles.disabled]}
        onPress={onPress}
      >
        <Typography style={styles.label}>Add to</Typography>
        <GooglePayLogo mode="dark" width={58} height={24} />
      </Pressable>
      {loading && (
        <View style={styles.busy}>
          <Loader color={colorsCommon.brandWhite} />
        </View>
      )}
    </View>
  );
}

/**
 * `busy` fills `place`, so its radius has to equal that of `pill`. 24 is half the minimum height
 * of 48, which makes the ends semicircles.
 */
const useStyles = makeDynamicStyles((theme) => ({
  place: { marginTop: theme.spacing(2) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing(1),
    minHeight: 48,
    paddingHorizontal: theme.spacing(2),
    borderWidth: 1,
    borderRadius: 24,
    borderColor: DynamicValue('transparent', colorsDark.grey500),
    backgroundColor: 'black',
    // Separates the browser's focus ring from the button, since both are black.
    outlineOffset: 2,
  },
  disabled: { opacity: 0.5 },
  label: { color: colorsCommon.brandWhite },
  busy: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
}));
