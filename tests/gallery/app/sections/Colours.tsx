/*
 * Shows the colour tokens of the current mode as rows of swatches, one sample for each family,
 * with the common colours added as a family of their own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useColorModeValue } from '@/design-system/mode/colorMode';
import { colors, colorsCommon, colorsDark } from '@/design-system/tokens';
import { Sample } from '../Sample';

export function Colours() {
  // The family is the name without its trailing digits, so `grey75` and `grey600` both land under
  // `grey`. A name without digits is its own family.
  const ramps = Object.groupBy(
    Object.entries(useColorModeValue() === 'dark' ? colorsDark : colors),
    ([name]) => name.replace(/\d+$/, ''),
  );
  // The label is what remains once the family is taken off: `grey600` shows 600. The names under
  // `common` don't normally contain that word, so they show whole.
  return (
    <>
      {Object.entries({ ...ramps, common: Object.entries(colorsCommon) }).map(([family, entries = []]) => (
        <Sample key={family} title={family}>
          <View style={styles.ramp}>
            {entries.map(([name, value]) => (
              <View key={name} style={styles.step}>
                <View style={[styles.colour, { backgroundColor: value }]} />
                <Text style={styles.name}>{name.replace(family, '')}</Text>
              </View>
            ))}
          </View>
        </Sample>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  ramp: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  step: { width: 48 },
  colour: { height: 32, borderRadius: 8 },
  name: { fontFamily: 'system-ui', fontSize: 10, color: colors.grey500 },
});
