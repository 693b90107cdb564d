/*
 * Shows the reading history of the meters in the selected address group, with pills to switch when
 * there are several. The outer component takes the group from shared state and keys the inner one
 * by address, so another address starts with fresh state. The inner one keeps the chosen id and
 * the ids opened so far, and renders a history per opened meter, of which the chosen one is
 * visible.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { EnergyMrMeterStatus } from '@/core/graphql/schema.generated';
import { NavigationContainer } from '@/components/navigation-container';
import { makeStyles, Pill, Typography } from '@/design-system/first';
import {
  type EnergyMeterGroup,
  type EnergyMRMeter,
  getMeterTypeText,
  getValidHistoryMeters,
} from '../meters/meterRules';
import { NoMeterChosen } from '../EnergyError';
import { useSelectedEnergyMeterGroup } from '../state';
import { MeterHistory } from './MeterHistory';

export const TEST = { SCREEN: 'read-history-screen' };

/** The past readings of the meters at one address, one meter at a time. */
export function ReadHistoryScreen() {
  const [group] = useSelectedEnergyMeterGroup();
  // The list of meters can be open on top, and lead back here with another address.
  return <ReadHistory key={group?.formattedAddress} group={group} />;
}

function ReadHistory({ group }: { group: EnergyMeterGroup | undefined }) {
  const styles = useStyles();
  const meters = getValidHistoryMeters(group?.meters);
  // Live meters win if there are any: with two live and one closed meter, the choices are the two
  // live ones. With none live, the closed ones are offered.
  const live = meters.filter(({ status }) => status === EnergyMrMeterStatus.Live);
  // Customers who have moved out still see their old meters.
  const choices = live.length > 0 ? live : meters;
  // `useState` takes this value on the first render only, so a later change of `choices` doesn't
  // move the selection.
  const [selectedId, setSelectedId] = useState(choices[0]?.meterId);
  // Finding the meter in `choices` again lets the comparisons with `selected` below work by
  // identity.
  const selected = choices.find(({ meterId }) => meterId === selectedId);
  // Histories that were opened stay mounted, so that they don't load again.
  const [openedIds, setOpenedIds] = useState([selectedId]);
  // Stands below the hooks, since React needs the same hooks on each render. It also covers a
  // chosen id that is no longer among the choices.
  if (!group || !selected) return <NoMeterChosen />;

  const nameOf = (meter: EnergyMRMeter) => {
    const name = getMeterTypeText(meter, true);
    const isUnique = choices.every((other) => other === meter || getMeterTypeText(other, true) !== name);
    // Two gas meters become "Gas …1234" and "Gas …5678", while a lone one is just "Gas".
    return isUnique ? name : `${name} …${meter.meterSerialNumber.slice(-4)}`;
  };
  const select = ({ meterId }: EnergyMRMeter) => {
    setSelectedId(meterId);
    // An id may be added twice, which changes nothing on screen: the list is only asked with
    // `includes`.
    setOpenedIds([...openedIds, meterId]);
  };
  return (
    <NavigationContainer title="Reading history" scrollable={false}>
      <View testID={TEST.SCREEN} style={styles.screen}>
        <ScrollView style={styles.head} contentContainerStyle={styles.info}>
          <Typography>
            Address: <Typography variant="bodyHighlight">{group.formattedAddress}</Typography>
          </Typography>
          {choices.length === 1 ? (
            <Typography variant="h4" role="heading">
              {getMeterTypeText(selected, true)} meter readings
            </Typography>
          ) : (
            <ScrollView
              horizontal
              role="radiogroup"
              aria-label="Meter"
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.pills}
            >
              {choices.map((meter) => (
                <Pill
                  key={meter.meterId}
                  label={nameOf(meter)}
                  active={meter === selected}
                  onPress={() => select(meter)}
                />
              ))}
            </ScrollView>
          )}
          <Typography>
            Meter serial number: <Typography variant="bodyHighlight">{selected.meterSerialNumber}</Typography>
          </Typography>
        </ScrollView>
        {choices
          .filter(({ meterId }) => openedIds.includes(meterId))
          .map((meter) => (
            <View key={meter.meterId} style={meter === selected ? styles.history : styles.hidden}>
              <MeterHistory meter={meter} />
            </View>
          ))}
      </View>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  screen: { flex: 1 },
  // Otherwise large type would leave no room for the readings.
  head: { flexGrow: 0, maxHeight: '50%' },
  info: { gap: spacing(1), padding: spacing(2) },
  pills: { gap: spacing(1), paddingVertical: spacing(0.5) },
  history: { flex: 1 },
  hidden: { display: 'none' },
}));
