/*
 * Renders one reading as a table row with three cells: date, type and the digits of each register.
 * A reading that is out of range is greyed throughout and gets a link that calls `onExplain`. The
 * row keeps no state of its own, so the explanation is up to the component that renders it.
 */
import { View } from 'react-native';
import { formatShortDate } from '@/components/formatters';
import { DynamicValue, makeDynamicStyles, TextLink, Typography } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';
import type { EnergyMRMeter } from '../meters/meterRules';
import { getRegisterValueAndLabel } from '../reading/readingRules';
import { getMeterReadType, type HistoryRead, isOutOfRange } from './getMeterReadType';

type Props = { read: HistoryRead; meter: EnergyMRMeter; onExplain: () => void };

export function HistoryRow({ read, meter, onExplain }: Props) {
  const isMuted = isOutOfRange(read);
  const styles = useStyles();
  // False for a reading in range. React Native skips false in a list of styles, so the text then
  // keeps its normal colour.
  const text = isMuted && styles.muted;
  // The three cells must match the three column headers in `MeterHistory`, whose last row also
  // spans three columns. The date limits its font scaling because its column has a fixed width.
  return (
    <View role="row" testID={`read-${read.readId}`} style={styles.row}>
      <Typography role="cell" maxFontSizeMultiplier={1.3} style={[text, styles.date]}>
        {formatShortDate(read.readDate)}
      </Typography>
      <View role="cell" style={styles.type}>
        <Typography style={text}>{getMeterReadType(read)}</Typography>
        {isMuted && <TextLink onPress={onExplain}>What’s this?</TextLink>}
      </View>
      <View role="cell" style={styles.readings}>
        {read.registerReading.map(({ registerId, value }) => {
          // The register's label depends on the meter, not just on the id: the same "01" can have
          // different names on two meters. Where there is no label, just the digits are shown.
          const { parsedValue, label } = getRegisterValueAndLabel(registerId, value, meter);
          return (
            <View key={registerId} style={styles.reading}>
              {label && <Typography style={text}>{label}</Typography>}
              <Typography variant="bodyHighlight" style={[text, styles.digits]}>
                {parsedValue}
              </Typography>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The date width of 96 is repeated in the header of `MeterHistory`, so change both together. The
 * automatic left margin keeps the digits at the right edge, also after they wrap, and tabular
 * figures line them up from row to row.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  // In the largest type, the reading wraps to the next line.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1.5),
    borderBottomWidth: 1,
    borderBottomColor: DynamicValue(colors.grey150, colorsDark.grey400),
  },
  muted: { color: DynamicValue(colors.grey600, colorsDark.grey700) },
  date: { width: 96 },
  type: { flexGrow: 1, alignItems: 'flex-start' },
  readings: { marginLeft: 'auto' },
  reading: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing(1) },
  digits: { fontVariant: ['tabular-nums'] },
}));
