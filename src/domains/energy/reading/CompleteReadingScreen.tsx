/*
 * Ends the sending of a reading with either a success page or an error with a retry, chosen by the
 * route's success parameter. The parameter is set by useReadingOutcome once the outcome is known.
 * Showing the success page also tracks it and empties the shared form, whereas a failure leaves
 * the form alone so that the digits are still there for the retry.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { TabRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { trackPage } from '@/core/analytics/tracker';
import { NavigationContainer } from '@/components/navigation-container';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { SuccessIllustration } from '@/design-system/illustrations';
import { EnergyError, NoMeterChosen } from '../EnergyError';
import { formatMeterAddress, getMeterTypeText, type EnergyMRMeter } from '../meters/meterRules';
import { EnergyRoutes } from '../routeNames';
import { useSelectedEnergyMeter, useStartReading } from '../state';
import { useMeterReadContexts } from '../analytics';

/** The outcome of sending a reading. The way back leads to the list of meters, or after a failure to the digits. */
export function CompleteReadingScreen() {
  // The hooks run before the early returns below, since React needs them in the same order on each
  // render.
  const meter = useSelectedEnergyMeter();
  const { success } = useRouteParams(EnergyRoutes.CompleteReading);
  const { navigate, openTabAtStart, popTo } = useNavigation();
  if (!meter) return <NoMeterChosen />;
  // A missing parameter counts as a failure too, so success is claimed only when it was passed.
  if (!success) {
    return (
      <NavigationContainer title="Meter reading">
        <EnergyError onTryAgain={() => popTo(EnergyRoutes.ConfirmReading)} />
      </NavigationContainer>
    );
  }
  // The Services tab goes to its start first, and the list of meters is then opened on top of it.
  // In the other order the list would not be what is left showing.
  const returnToMeters = () => {
    openTabAtStart(TabRoutes.Services);
    navigate(EnergyRoutes.SubmitAReading);
  };
  return (
    <NavigationContainer title="" onGoBack={returnToMeters}>
      <SendMeterSuccess meter={meter} onDone={returnToMeters} />
    </NavigationContainer>
  );
}

/**
 * It is a component of its own so that its effect runs only when a meter is chosen and the reading
 * went through.
 */
function SendMeterSuccess({ meter, onDone }: { meter: EnergyMRMeter; onDone: () => void }) {
  const styles = useStyles();
  const getContexts = useMeterReadContexts();
  const startReading = useStartReading();
  // As an effect event it reads the current meter and contexts without being a dependency.
  // Tracking comes first, while the form still holds what was sent.
  const finish = useEffectEvent(() => {
    trackPage('Success', {}, getContexts());
    // Empties the form. A link can open it again, and it mustn't show the digits that were sent.
    startReading(meter);
  });
  // The empty list ties this to mounting, so a later render neither tracks the page again nor
  // empties the form again.
  useEffect(() => finish(), []);
  return (
    <View style={styles.column}>
      <View style={styles.middle}>
        <SuccessIllustration width={240} height={155} />
        <Typography variant="h3" role="heading">
          Success!
        </Typography>
        <Typography role="alert" textAlign="center">
          Your {getMeterTypeText(meter)} meter reading for {formatMeterAddress(meter)} has been submitted.
        </Typography>
        <Typography textAlign="center">
          This will improve the accuracy of your bills and help you keep track of how much energy you&apos;re
          using.
        </Typography>
      </View>
      <Button onPress={onDone}>Back to meter readings</Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { flexGrow: 1, gap: spacing(3), padding: spacing(2) },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(2) },
}));
