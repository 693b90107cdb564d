/*
 * Provides the common look of the cards on the insights page. `InsightCard` stacks a heading, an
 * optional subtitle and the content, and `Figure` goes inside it to set an icon beside an amount.
 * `formatEarnings` supplies the text for such an amount: 0 is formatted as money, while a missing
 * value reads "Unavailable".
 */
import type { ComponentType, ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { Card, DynamicValue, makeDynamicStyles, surfaces, Typography } from '@/design-system/first';
import type { IconProps } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

type Props = {
  title: string;
  /** Below the title. */
  subtitle?: ReactNode;
  children: ReactNode;
  /**
   * Applied after the card's own style, so it can override the gap and the background.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A card of the insights page. */
export function InsightCard({ title, subtitle, children, style, testID }: Props) {
  const styles = useStyles();
  return (
    <Card testID={testID} style={[styles.card, style]}>
      <View>
        <Typography variant="h5" role="heading">
          {title}
        </Typography>
        {subtitle}
      </View>
      {children}
    </Card>
  );
}

/** An amount in pence as a text. The API may leave it empty, which doesn't mean that nothing was earned. */
export const formatEarnings = (pence: number | null | undefined) =>
  typeof pence === 'number' ? formatPenceToPounds(pence) : 'Unavailable';

/**
 * `icon` is a component and not an element, because `Figure` sets its size and colour.
 */
type FigureProps = { icon: ComponentType<IconProps>; children: ReactNode };

/** An icon, and an amount beside it. */
export function Figure({ icon: Icon, children }: FigureProps) {
  const styles = useStyles();
  return (
    <View style={styles.figure}>
      <View style={styles.tile}>
        <Icon size={24} color={styles.icon.color} />
      </View>
      <View style={styles.amount}>{children}</View>
    </View>
  );
}

/**
 * `minHeight` equals the height of the tile, so a row keeps at least 48 points whatever stands
 * beside the icon. `icon` isn't used as a style: it holds the colour for the current theme, which
 * the icon takes as a prop.
 */
const useStyles = makeDynamicStyles((theme) => ({
  card: { gap: theme.spacing(2), backgroundColor: surfaces.card },
  figure: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(2), minHeight: 48 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 8,
    backgroundColor: DynamicValue(colors.purple75, colorsDark.grey300),
  },
  icon: { color: DynamicValue(colors.purple800, colorsDark.purple700) },
  amount: { flex: 1, alignItems: 'flex-start' },
}));
