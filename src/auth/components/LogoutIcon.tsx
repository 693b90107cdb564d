/*
 * Draws an icon button that asks for confirmation before the caller's onPress runs. logoutProps
 * wraps that handler, and usePromiseState wraps the result for the press.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { logoutProps } from '@/auth/components/logoutProps';
import { usePromiseState } from '@/components/hooks';
import { makeStyles, Pressable, useTheme } from '@/design-system/first';
import { LogOutIcon } from '@/design-system/icons';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle>; iconStyle?: StyleProp<ViewStyle> };

/** Logs out, after the customer has confirmed it. */
export function LogoutIcon({ style, iconStyle, ...others }: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { onPress, ...props } = logoutProps(others);
  const [ask] = usePromiseState(onPress);
  return (
    <Pressable {...props} onPress={ask} style={[styles.button, style]} role="button" aria-label="Log out">
      <LogOutIcon width={24} height={24} color={colors.text} style={iconStyle} />
    </Pressable>
  );
}

/**
 * A 24-wide icon centred in 44 leaves 10 at each side, which RootContainer takes back with a right
 * margin of -10.
 */
const useStyles = makeStyles(() => ({
  button: { minWidth: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
}));
