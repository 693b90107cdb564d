import { useNavigation } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { useAction } from '@/components/actions';
import type { EnergyMRMeter } from '../meters/meterRules';
import { EnergyRoutes } from '../routeNames';
import { meterReading } from './meterReading';

/** Opens the screen with the outcome of a meter's reading. The customer stays until it is known. */
export function useReadingOutcome(meter?: EnergyMRMeter) {
  const { navigate, replaceSteps } = useNavigation();
  const { isConnected } = useConnection();
  const fail = () =>
    navigate(EnergyRoutes.CompleteReading, { success: false, isOffline: isConnected === false });
  return useAction(meterReading, meter?.meterSerialNumber ?? '', {
    leaving: 'held',
    // No way back leads to the digits. After a failure they stay for a retry.
    onDone: () => replaceSteps(EnergyRoutes.EnterReading, EnergyRoutes.CompleteReading, { success: true }),
    onRefused: fail,
    onUnknown: fail,
  });
}
