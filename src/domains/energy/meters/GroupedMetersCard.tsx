import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/app/flags';
import { useNavigation } from '@/app/navigation';
import { Separator } from '@/components/list-kit';
import { NavigateRow } from '@/components/rows';
import { Card, makeStyles, Typography, useTheme } from '@/design-system/first';
import { HistoryMediumIcon } from '@/design-system/icons';
import { EnergyRoutes } from '../routeNames';
import { useSelectedEnergyMeterGroup } from '../state';
import { EnergyMeter } from './EnergyMeter';
import { type EnergyMeterGroup, getValidHistoryMeters } from './meterRules';

/** The meters at one address, and the way to what they have been read at. */
export function GroupedMetersCard({ formattedAddress, meters }: EnergyMeterGroup) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  const [, selectGroup] = useSelectedEnergyMeterGroup();
  const hasHistory = useBooleanFlagValue(FeatureId.ENERGY_APP_METER_READ_HISTORY, false);

  if (formattedAddress === '' || meters.length === 0) {
    return (
      <Typography style={{ color: colors.error }}>
        There was a problem finding your meter. Please check back later.
      </Typography>
    );
  }
  const openHistory = () => {
    selectGroup({ formattedAddress, meters });
    navigate(EnergyRoutes.ReadHistory);
  };
  return (
    <View style={styles.group}>
      <Typography variant="h4" role="heading">
        {formattedAddress}
      </Typography>
      <Card style={styles.card}>
        {meters.map((meter, place) => (
          <View key={meter.meterSerialNumber}>
            {place > 0 && <Separator />}
            <EnergyMeter meter={meter} />
          </View>
        ))}
      </Card>
      {hasHistory && getValidHistoryMeters(meters).length > 0 && (
        <Card style={styles.card}>
          <NavigateRow title="View meter reading history" icon={HistoryMediumIcon} onPress={openHistory} />
        </Card>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  group: { gap: spacing(2) },
  card: { padding: 0, overflow: 'hidden' },
}));
