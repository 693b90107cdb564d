/*
 * Renders one meter as a row with its icon, name, details and notice. The meter rules decide what
 * the row says and whether it can be pressed. A press stores the meter as the one being read,
 * tracks the event and opens the screen for entering a reading.
 */
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { RowTemplate } from '@/components/rows';
import { Alert, DynamicValue, makeDynamicStyles, Typography, useTheme } from '@/design-system/first';
import {
  ChevronRightSmallIcon,
  ElectricityMediumIcon,
  FitEnergyMediumIcon,
  GasMediumIcon,
} from '@/design-system/icons';
import { colors } from '@/design-system/tokens';
import { useMeterReadServiceEntity, useTrackBeginMeterReadJourneyClicked } from '../analytics';
import { EnergyMeterSmartBadge } from '../EnergyMeterSmartBadge';
import { useMeterWithNewReading } from '../reading/meterReading';
import { EnergyRoutes } from '../routeNames';
import { useStartReading } from '../state';
import {
  type EnergyMRMeter,
  getLatestRead,
  getMeterAlert,
  getSupplyState,
  getMeterTypeText,
  getReadDateText,
  isFit,
  isIncomplete,
  SupplyEndDateState,
  takesReadings,
} from './meterRules';

/** The row of a meter. A press starts a reading, if the supplier takes readings of the meter. */
export function EnergyMeter({ meter: listed }: { meter: EnergyMRMeter }) {
  // The rest of the component uses the meter that this hook returns, not the `listed` one, so that
  // the state, the notice and a press all agree.
  const meter = useMeterWithNewReading(listed);
  const styles = useStyles();
  const { colors: themeColors } = useTheme();
  const { navigate } = useNavigation();
  const startReading = useStartReading();
  const getService = useMeterReadServiceEntity();
  const trackBegin = useTrackBeginMeterReadJourneyClicked();

  // One flag decides both the chevron and the press handler, so the row shows a chevron just when
  // a press does something.
  const isReadable = takesReadings(meter);
  const alert = getMeterAlert(meter);
  // The route gets no parameters, so the meter is handed over by `startReading`, which has to come
  // before `navigate`.
  const start = () => {
    startReading(meter);
    trackBegin({}, { contexts: [getService(meter)] });
    navigate(EnergyRoutes.EnterReading);
  };

  return (
    <RowTemplate
      testID={meter.meterSerialNumber}
      left={<EnergyMeterIconBadge meter={meter} />}
      right={isReadable && <ChevronRightSmallIcon color={themeColors.accent} />}
      onPress={isReadable ? start : undefined}
    >
      <View style={styles.texts}>
        <Typography variant="bodyHighlight">{getMeterTypeText(meter, true)}</Typography>
        {getSupplyState(meter) === SupplyEndDateState.ACTIVE && !isIncomplete(meter) && (
          <EnergyMeterCardContent meter={meter} />
        )}
        {alert && (
          <Alert variant={alert.variant} icon style={styles.alert}>
            {alert.text}
          </Alert>
        )}
      </View>
    </RowTemplate>
  );
}

/**
 * Shown just for a meter in active supply whose data is complete. A meter that was never read has
 * no line for its last reading, and the serial number appears only for services with several
 * meters.
 */
function EnergyMeterCardContent({ meter }: { meter: EnergyMRMeter }) {
  const read = getLatestRead(meter);
  return (
    <>
      {!isFit(meter) && <EnergyMeterSmartBadge isSmart={meter.isSmart} />}
      {read && <Typography variant="small">Last reading: {getReadDateText(read.readDate)}</Typography>}
      {meter.isMultimeterService && <Typography variant="small">MSN: {meter.meterSerialNumber}</Typography>}
    </>
  );
}

/**
 * Keyed by `__typename`, so a further type of meter in the schema needs an entry here before
 * `icons[type]` compiles.
 */
const icons = {
  EnergyMRGasMeter: GasMediumIcon,
  EnergyMRElectricityMeter: ElectricityMediumIcon,
  EnergyMRFitMeter: FitEnergyMediumIcon,
};

function EnergyMeterIconBadge({ meter }: { meter: EnergyMRMeter }) {
  const styles = useStyles();
  const { __typename: type } = meter;
  const Icon = icons[type];
  return (
    <View style={styles.badge}>
      <Icon color={styles.icon.color} title={`${getMeterTypeText(meter)} Service`} />
    </View>
  );
}

/**
 * `icon` isn't applied as a style: its colour is read and passed to the icon as a prop.
 */
const useStyles = makeDynamicStyles(({ spacing }) => ({
  texts: { alignItems: 'flex-start', gap: spacing(0.75) },
  alert: { alignSelf: 'stretch', marginTop: spacing(0.5) },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: DynamicValue(colors.apple50, colors.apple800),
  },
  icon: { color: DynamicValue(colors.apple800, colors.apple200) },
}));
