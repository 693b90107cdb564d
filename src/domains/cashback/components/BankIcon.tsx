/*
 * Draws a bank drawing in a round badge, with colours for the light and the dark theme. The
 * drawing is the same for every bank: `bankName` reaches only the test ID, where an empty name
 * becomes `default`.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { BankIcon as Drawing } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

/** Stands for a bank beside its name. */
export function BankIcon({ bankName }: { bankName: string }) {
  const styles = useStyles();
  return (
    <View testID={`${bankName || 'default'}LogoTest`} style={styles.round}>
      <Drawing color={styles.line.color} />
    </View>
  );
}

/**
 * The radius is half of the side, which makes the square a circle. `line` styles no view: only its
 * colour is read and handed to the drawing.
 */
const useStyles = makeDynamicStyles(() => ({
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: DynamicValue(colors.purple75, colorsDark.grey200),
  },
  line: { color: DynamicValue(colors.purple800, colorsDark.purple700) },
}));
