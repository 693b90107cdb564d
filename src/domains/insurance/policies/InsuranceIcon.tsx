/*
 * Draws a round badge with the icon of a product class, in colours taken from a light and a dark
 * palette.
 */
import { View } from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';
import { BillIcon, BoilerIcon, HomeTabIcon, InsuranceMediumIcon, WalletIcon } from '@/design-system/icons';
import { colors, colorsDark } from '@/design-system/tokens';
import type { ProductClass } from './policyRules';

/**
 * The lookup below needs a key for each ProductClass, so a new class must get its icon here too.
 */
const icons = { Home: HomeTabIcon, Boiler: BoilerIcon, Ostrana: BillIcon, Velmont: WalletIcon };

/** The icon of a kind of cover, the same on every screen. */
export function InsuranceIcon({ productClass }: { productClass?: ProductClass }) {
  const styles = useStyles();
  // A product that the app doesn't know has no class. It gets the general icon, as React can't
  // render an undefined component.
  const Icon = productClass ? icons[productClass] : InsuranceMediumIcon;
  return (
    <View style={styles.badge}>
      <Icon color={styles.icon.color} />
    </View>
  );
}

const useStyles = makeDynamicStyles(() => ({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: DynamicValue(colors.rose50, colorsDark.rose800),
  },
  icon: { color: DynamicValue(colors.rose700, colorsDark.rose200) },
}));
