import { makeStyles, Pressable, useTheme } from '@/design-system/first';
import { ChevronLeftMediumIcon } from '@/design-system/icons';

export const TEST = { BACK: 'navigation-back-button' };

export function BackButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Pressable testID={TEST.BACK} onPress={onPress} style={styles.button} role="button" aria-label="Go back">
      <ChevronLeftMediumIcon width={28} height={28} color={colors.accent} />
    </Pressable>
  );
}

const useStyles = makeStyles(() => ({
  button: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
}));
