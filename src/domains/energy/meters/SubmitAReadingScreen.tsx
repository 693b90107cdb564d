import { needing } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { View } from 'react-native';
import { EnergyError } from '../EnergyError';
import { useReadingOutcome } from '../reading/meterReading';
import { useSelectedEnergyMeter } from '../state';
import { GroupedMetersCard } from './GroupedMetersCard';
import { useMeters } from './useMeters';

export const TEST = { SCREEN: 'meter-list-screen' };

/** All meters of the account, by address. */
export function SubmitAReadingScreen() {
  const styles = useStyles();
  const { result, groups, hasNoServices } = useMeters();
  // For customers who looked at another tab while a reading was being sent, and come back by a tile or a link.
  useReadingOutcome(useSelectedEnergyMeter());
  return (
    <NavigationContainer title="Meter reading">
      <ResponseHandler
        data={needing(result, groups[0])}
        title="Loading your meters"
        errorComponent={hasNoServices ? NoServices : EnergyError}
      >
        <View testID={TEST.SCREEN} style={styles.list}>
          {groups.map((group) => (
            <GroupedMetersCard key={group.meters[0]!.meterSerialNumber} {...group} />
          ))}
        </View>
      </ResponseHandler>
    </NavigationContainer>
  );
}

/** Without a retry, which wouldn't help an account without energy. */
const NoServices = () => <EnergyError />;

const useStyles = makeStyles(({ spacing }) => ({ list: { gap: spacing(4), padding: spacing(2) } }));
