import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { DynamicValue, makeDynamicStyles, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = { name: string; children: string; /** Green, for money that came in. */ isGain?: boolean };

/** A row of a summary: a name and its value. If both are long, the value moves to the next line. */
export function Fact({ name, children, isGain = false }: Props) {
  const styles = useStyles();
  return (
    <BubbleKit.Row.Text>
      <View accessible style={styles.line}>
        <Typography variant="bodyHighlight" style={styles.name}>
          {name}
        </Typography>
        <Typography variant="bodyHighlight" textAlign="right" style={[styles.value, isGain && styles.gain]}>
          {children}
        </Typography>
      </View>
    </BubbleKit.Row.Text>
  );
}

const useStyles = makeDynamicStyles(({ spacing, typography }) => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(2) },
  name: { color: typography.heading },
  value: { flexGrow: 1, fontVariant: ['tabular-nums'] },
  gain: { color: DynamicValue(colors.green600, colorsDark.green600) },
}));
