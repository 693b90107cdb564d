/*
 * Draws the card logo and the Apple Pay logo in one centred row, with a thin vertical line between
 * them. The logos have fixed sizes, while the line takes its colour from the light or the dark
 * palette.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { ApplePayLogo, CardLogo } from '@/design-system/illustrations';
import { colors, colorsDark } from '@/design-system/tokens';

/** The logos of the card and of Apple Pay, side by side. */
export function ApplePayLogos() {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <CardLogo width={84} height={16} />
      <View style={styles.divider} />
      <ApplePayLogo width={48} height={20} />
    </View>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing(1.5) },
  divider: { width: 1, height: 24, backgroundColor: DynamicValue(colors.grey300, colorsDark.grey400) },
}));
