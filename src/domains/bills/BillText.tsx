import { DynamicValue, makeDynamicStyles, Typography, type TypographyProps } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

/** Text on the cards of the bills screens. Headings have the same colour as other texts. */
export function BillText({ style, ...others }: TypographyProps) {
  const styles = useStyles();
  return <Typography {...others} style={[styles.text, style]} />;
}

const useStyles = makeDynamicStyles(() => ({
  text: { color: DynamicValue(colors.grey1000, colorsDark.grey1000) },
}));
