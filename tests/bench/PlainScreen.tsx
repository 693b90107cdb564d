/*
 * Draws the same 40 rows as `KitScreen` with React Native's own views and one style sheet, as the
 * baseline for the kit's cost. Sizes and colours are written out here, so a change to the kit's
 * look doesn't reach them.
 */
import { StyleSheet, Text, View } from 'react-native';

const rows = Array.from({ length: 40 }, (_, index) => index);

export const PlainScreen = () =>
  rows.map((row) => (
    <View key={row} style={styles.row}>
      <View style={styles.column}>
        <Text style={styles.title}>Electricity</Text>
        <Text style={styles.detail}>Direct debit</Text>
      </View>
      <Text style={styles.amount}>£42.00</Text>
    </View>
  ));

/**
 * Spread first in each text style, so later keys win: `detail` gets size 14 but keeps the font
 * family.
 */
const text = { fontFamily: 'Work Sans', fontSize: 16, lineHeight: 24, letterSpacing: 0, color: '#121212' };
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    gap: 12,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  column: { flex: 1, gap: 4 },
  title: { ...text, fontWeight: '600' },
  detail: { ...text, fontSize: 14, lineHeight: 16, fontWeight: '400', color: '#585858' },
  amount: { ...text, fontWeight: '700', textAlign: 'right', marginRight: 8 },
});
