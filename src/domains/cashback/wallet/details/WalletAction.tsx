/*
 * Draws one round icon button with its title beneath, in an outlined or a filled look, and hands
 * presses to the caller.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { makeStyles, palette, Pressable, Typography, useTheme } from '@/design-system/first';

type Props = {
  title: string;
  /**
   * A component and not an element, so that the size and the colour can be set here, the latter
   * depending on isFilled.
   */
  icon: ComponentType<{ width: number; height: number; color: string }>;
  /** Highlights the most important action. */
  isFilled?: boolean;
  onPress: () => void;
  testID?: string;
};

/**
 * The icon is renamed with a capital because JSX takes a lower-case tag for a built-in element.
 */
export function WalletAction({ title, icon: Icon, isFilled = false, onPress, testID }: Props) {
  const styles = useStyles();
  const { typography } = useTheme();
  return (
    <Pressable testID={testID} onPress={onPress} style={styles.action}>
      <View style={[styles.ring, isFilled && styles.filled]}>
        <Icon width={24} height={24} color={isFilled ? palette.midnight : typography.body} />
      </View>
      <Typography variant="bodyHighlight">{title}</Typography>
    </Pressable>
  );
}

const useStyles = makeStyles((theme) => ({
  action: { alignItems: 'center', gap: theme.spacing(0.5), minWidth: 72 },
  ring: { padding: theme.spacing(1.5), borderWidth: 2, borderRadius: 28, borderColor: palette.cyan },
  filled: { backgroundColor: palette.cyan },
}));
