/*
 * Wraps the design system's button for links within a text, with one colour for each theme.
 */
import { Button, DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = { children: string; onPress: () => void };

/** A text button that is aligned with the text above it. */
export function TextButton(props: Props) {
  const styles = useStyles();
  return (
    <Button mode="text" size="small" style={styles.button} labelStyleOverride={styles.label} {...props} />
  );
}

/**
 * A button would otherwise keep its side padding and could stretch across its parent. Without
 * both, the label starts at the same edge as the text.
 */
const useStyles = makeDynamicStyles(() => {
  const color = DynamicValue(colors.cyan600, colorsDark.cyan700);
  return {
    button: { alignSelf: 'flex-start', paddingHorizontal: 0 },
    label: { color, textAlign: 'left' },
  };
});
