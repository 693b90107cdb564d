/*
 * Shows one icon at five sizes, then the exports of the icons module in a wrapping grid with their
 * names. The grid is built from the module's namespace, so a new icon appears without a change
 * here. That also means that whatever the module exports at run time must be a component that
 * renders without props; types are erased and don't count.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import * as icons from '@/design-system/icons';
import type { IconProps } from '@/design-system/icons';
import { colors } from '@/design-system/tokens';
import { Sample } from '../Sample';

/**
 * Names are made readable in two steps: `ElectricityMediumIcon` loses its ending, then gets a
 * space where a small letter meets a capital, giving `Electricity Medium`. The second pattern
 * matches a position and not a character, so no letter is lost.
 */
export function Icons() {
  return (
    <>
      <Sample title="16, 24, 32, 48, 64">
        <View style={styles.row}>
          {[16, 24, 32, 48, 64].map((size) => (
            <icons.ElectricityMediumIcon key={size} size={size} color={colors.cyan500} title="Electricity" />
          ))}
        </View>
      </Sample>
      <View style={styles.row}>
        {Object.entries<ComponentType<IconProps>>(icons).map(([name, Icon]) => (
          <View key={name} style={styles.icon}>
            <Icon />
            <Text style={styles.name}>{name.replace(/Icon$/, '').replace(/(?<=[a-z])(?=[A-Z])/g, ' ')}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * May stand below the component that uses it, because rendering starts after the module has run.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 8 },
  icon: { width: 80, height: 64, alignItems: 'center', gap: 4 },
  name: { fontFamily: 'system-ui', fontSize: 9, textAlign: 'center', color: colors.grey500 },
});
