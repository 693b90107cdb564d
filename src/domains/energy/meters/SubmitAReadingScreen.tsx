import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { View } from 'react-native';
import { EnergyError } from '../EnergyError';
import { GroupedMetersCard } from './GroupedMetersCard';
import { useMeters } from './useMeters';

export const TEST = { SCREEN: 'meter-list-screen' };

/** Every meter of the account by its address. A press begins a reading. */
export function SubmitAReadingScreen() {
  const styles = useStyles();
  const { result, groups, hasNoServices } = useMeters();
  return (
    <NavigationContainer title="Meter reading">
      <ResponseHandler
        data={result}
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

/** There is nothing to try again. */
const NoServices = () => <EnergyError />;

const useStyles = makeStyles(({ spacing }) => ({ list: { gap: spacing(4), padding: spacing(2) } }));
