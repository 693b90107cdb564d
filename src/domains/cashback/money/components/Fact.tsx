import { BubbleKit } from '@/components/bubble-kit';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = { name: string; children: string; /** Money that came in. */ isGain?: boolean };

/** A row of a summary: what it is, and its value at the end of the line. */
export function Fact({ name, children, isGain = false }: Props) {
  const styles = useStyles();
  return (
    <BubbleKit.Row.Value
      title={name}
      right={
        <Typography variant="bodyHighlight" style={[styles.value, isGain && styles.gain]}>
          {children}
        </Typography>
      }
    />
  );
}

const useStyles = makeDynamicStyles(() => ({
  value: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  gain: { color: DynamicValue(colors.green600, colorsDark.green600) },
}));
