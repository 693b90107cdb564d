/*
 * Draws a service's icon on a coloured rounded square and holds the table of looks that goes with
 * it. An entry of the table can be spread into a tile's data and passed on to the icon, so the
 * colours are chosen in one place. Each colour is a pair, and the styles settle which half applies
 * before it reaches the drawing.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import {
  BroadbandMediumIcon,
  ElectricityMediumIcon,
  InsuranceMediumIcon,
  MobileMediumIcon,
  PhoneMediumIcon,
} from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';

/**
 * Both the props of the icon and the shape that the table is checked against. The check leaves the
 * table its own keys, so a misspelt service name fails to compile.
 */
export type ServiceLook = {
  /**
   * Takes a plain string as its colour, so a DynamicValue cannot be passed to it directly.
   */
  Icon: ComponentType<{ size: number; color: string }>;
  iconBackgroundColor: DynamicValue<string>;
  iconColor: DynamicValue<string>;
};

/** The icon and the colours of each service, the same on every screen. */
export const serviceLooks = {
  energy: {
    Icon: ElectricityMediumIcon,
    iconBackgroundColor: DynamicValue(colors.apple50, colorsDark.apple800),
    iconColor: DynamicValue(colors.apple800, colorsDark.apple200),
  },
  broadband: {
    Icon: BroadbandMediumIcon,
    iconBackgroundColor: DynamicValue(colors.pink50, colorsDark.pink900),
    iconColor: DynamicValue(colors.pink700, colorsDark.pink300),
  },
  mobile: {
    Icon: MobileMediumIcon,
    iconBackgroundColor: DynamicValue(colors.gold50, colorsDark.gold800),
    iconColor: DynamicValue(colors.gold500, colorsDark.gold300),
  },
  homePhone: {
    Icon: PhoneMediumIcon,
    iconBackgroundColor: DynamicValue(colors.grape50, colorsDark.grape800),
    iconColor: DynamicValue(colors.grape500, colorsDark.grape200),
  },
  insurance: {
    Icon: InsuranceMediumIcon,
    iconBackgroundColor: DynamicValue(colors.rose50, colorsDark.rose800),
    iconColor: DynamicValue(colors.rose700, colorsDark.rose200),
  },
} satisfies Record<string, ServiceLook>;

/**
 * Splits off the component, since the styles depend on the two colours alone.
 */
export function ServiceIcon({ Icon, ...look }: ServiceLook) {
  const styles = useStyles(look);
  return (
    <View style={styles.square}>
      <Icon size={20} color={styles.drawing.color} />
    </View>
  );
}

/**
 * The drawing entry is not the style of a view. It is there to turn the pair of icon colours into
 * the one string that the icon takes.
 */
const useStyles = makeDynamicStyles(
  ({ spacing }, { iconBackgroundColor, iconColor }: Omit<ServiceLook, 'Icon'>) => ({
    square: {
      alignItems: 'center',
      justifyContent: 'center',
      width: spacing(4),
      height: spacing(4),
      borderRadius: spacing(1),
      backgroundColor: iconBackgroundColor,
    },
    drawing: { color: iconColor },
  }),
);
