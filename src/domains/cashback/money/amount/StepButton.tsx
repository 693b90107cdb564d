/*
 * Draws a round button with a plus or a minus icon. It keeps no state and knows no amount: the
 * caller decides when it is disabled, which also fades it.
 */
import { makeStyles, Pressable, useTheme } from '@/design-system/first';
import { AddMediumIcon, RemoveMediumIcon } from '@/design-system/icons';

type Props = { label: string; isMore?: boolean; disabled: boolean; onPress: () => void; testID: string };

/**
 * The icon has no text, so `label` is what a screen reader says.
 */
export function StepButton({ label, isMore = false, disabled, ...others }: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  // Capitalised because JSX takes a lower-case name for a built-in element.
  const Icon = isMore ? AddMediumIcon : RemoveMediumIcon;
  return (
    <Pressable
      {...others}
      aria-label={label}
      disabled={disabled}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Icon color={colors.text} />
    </Pressable>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: 2,
    borderRadius: 24,
    borderColor: colors.accent,
  },
  disabled: { opacity: 0.2 },
}));
