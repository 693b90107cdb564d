/*
 * Shows the meters at one address under a heading and, behind a feature flag, a link to their past
 * readings. The link puts the group into shared state, from which the history screen takes it.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { makeStyles, Typography, useTheme } from '@/design-system/first';
import { colorsDark } from '@/design-system/tokens';
import { HistoryMediumIcon } from '@/design-system/icons';
import { EnergyRoutes } from '../routeNames';
import { useSelectedEnergyMeterGroup } from '../state';
import { EnergyMeter } from './EnergyMeter';
import {
  type EnergyMeterGroup,
  getSupplyState,
  getValidHistoryMeters,
  SupplyEndDateState,
} from './meterRules';

/** The meters at one address, with a link to their past readings. */
export function GroupedMetersCard({ formattedAddress, meters }: EnergyMeterGroup) {
  const styles = useStyles();
  const { colors, dark } = useTheme();
  const { navigate } = useNavigation();
  const [, selectGroup] = useSelectedEnergyMeterGroup();
  const hasHistory = useBooleanFlagValue(FeatureId.ENERGY_APP_METER_READ_HISTORY, false);

  // The text of an address is empty when all its parts are null or blank, even though the address
  // itself exists. Such a group gets this message instead of rows under an empty heading.
  if (formattedAddress === '' || meters.length === 0) {
    return (
      <Typography style={{ color: dark ? colorsDark.red600 : colors.error }}>
        There was a problem finding your meter. Please check back later.
      </Typography>
    );
  }
  // The group must be selected before navigating, as the route gets no parameters. All its meters
  // are passed on, not just those with a row: one whose supply ended 31 days ago is hidden below,
  // but can still count for the history.
  const openHistory = () => {
    selectGroup({ formattedAddress, meters });
    navigate(EnergyRoutes.ReadHistory);
  };
  return (
    <View style={styles.group}>
      <Typography variant="h4" role="heading">
        {formattedAddress}
      </Typography>
      <BubbleKit.Container.Grouped mb="$0">
        {meters
          .filter((meter) => getSupplyState(meter) !== SupplyEndDateState.HIDE)
          .map((meter) => (
            <EnergyMeter key={meter.meterSerialNumber} meter={meter} />
          ))}
      </BubbleKit.Container.Grouped>
      {hasHistory && getValidHistoryMeters(meters).length > 0 && (
        <BubbleKit.Container.Grouped mb="$0">
          <BubbleKit.Row.Navigate
            title="View meter reading history"
            icon={HistoryMediumIcon}
            onPress={openHistory}
          />
        </BubbleKit.Container.Grouped>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  group: { gap: spacing(2) },
}));
