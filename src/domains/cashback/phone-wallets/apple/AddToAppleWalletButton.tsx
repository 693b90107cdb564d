/*
 * Wraps Apple's native button in an outline and lays a half-transparent loader over it while a
 * card is being added. Presses pass through a check that drops them during loading or when
 * disabled.
 */
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { AppleAddPassButton, appleWallet } from '@/core/platform/phone-wallets';
import { DynamicValue, Loader, makeDynamicStyles } from '@/design-system/first';
import { colorsCommon } from '@/design-system/tokens';

type Props = Omit<ViewProps, 'children'> & {
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  height?: number;
  width?: number;
  align?: 'flex-start' | 'center';
};

/** Apple's own button, with a loading state added. Without Apple Wallet it renders nothing. */
export function AddToAppleWalletButton({
  onPress,
  loading = false,
  disabled = false,
  height = 34,
  width,
  align = 'flex-start',
  style,
  testID,
  ...others
}: Props) {
  // From a width of 600 the button is capped at 240, even though it otherwise fills its parent.
  const isWide = useWindowDimensions().width >= 600;
  const styles = useStyles();
  // This return has to stay below the hooks, which React must see in the same order at each
  // render.
  if (!appleWallet.isAppleWalletLibraryAvailable()) return null;
  const press = () => {
    if (!loading && !disabled) onPress?.();
  };
  // The test ID goes to the inner button, which takes the presses, and the other view props go to
  // the outline. The caller's style comes last and so wins.
  return (
    <View
      {...others}
      style={[styles.outline, { alignSelf: align, width: width ?? '100%' }, isWide && styles.onTablet, style]}
    >
      <AppleAddPassButton label="Add to Apple Wallet" testID={testID} style={{ height }} onPress={press} />
      {loading && (
        <View style={[styles.busy, { height }]}>
          <Loader color={colorsCommon.brandWhite} />
        </View>
      )}
    </View>
  );
}

const useStyles = makeDynamicStyles(() => ({
  outline: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    // The colours of the outline of Apple's button.
    borderColor: DynamicValue('#050707', '#a6a6a6'),
  },
  onTablet: { maxWidth: 240 },
  busy: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
}));
