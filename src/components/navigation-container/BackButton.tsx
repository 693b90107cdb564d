/*
 * Draws the chevron button that the header shows on its left.
 */
import { makeStyles, Pressable, useTheme } from '@/design-system/first';
import { ChevronLeftMediumIcon } from '@/design-system/icons';

export const TEST = { BACK: 'navigation-back-button' };

export function BackButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Pressable testID={TEST.BACK} onPress={onPress} style={styles.button} aria-label="Go back">
      <ChevronLeftMediumIcon size={28} color={colors.accent} />
    </Pressable>
  );
}

/**
 * The icon's 28 plus 8 on both sides make 44 to touch, while the negative margin keeps 28 in the
 * layout, the width `Header` starts from.
 */
const useStyles = makeStyles(() => ({
  // Enlarges the touch area without widening the header.
  button: { margin: -8, padding: 8 },
}));
