import { atom, useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { now } from '@/core/platform/clock';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import { type EnergyMeterGroup, type EnergyMRMeter, groupMetersByAddress } from './meters/meterRules';
import { useEnergyMrAccountMetersQuery } from './meters/meters.generated';

/** The digits that the customer enters. They stay until the next reading starts, also without a connection. */
type SubmitReadingForm = {
  /** When the reading started. */
  readingDate: number;
  /** The digits by the register's id. An empty field has no entry. */
  values: Record<string, string>;
};

const newForm = (): SubmitReadingForm => ({ readingDate: now(), values: {} });

/** Some meters have an empty id. */
const keyOf = ({ meterId, meterSerialNumber }: EnergyMRMeter) => meterId || meterSerialNumber;

const selectedMeterKey = atom('');
/** The key of any meter at the selected address. */
const selectedGroupKey = atom('');
const submitReadingForm = atom(newForm());

const startReading = atom(null, (_get, set, meter: EnergyMRMeter) => {
  set(selectedMeterKey, keyOf(meter));
  set(submitReadingForm, newForm());
});

onLogout(() => {
  store.set(selectedMeterKey, '');
  store.set(selectedGroupKey, '');
  store.set(submitReadingForm, newForm());
});

/** The meters that the list of meters loaded last, by address. */
function useLoadedGroups() {
  const { data } = useEnergyMrAccountMetersQuery({ fetchPolicy: 'cache-only' });
  return useMemo(() => groupMetersByAddress(data?.energyMRAccountMeters ?? []), [data]);
}

const find = (groups: readonly EnergyMeterGroup[], key: string) =>
  groups.flatMap(({ meters }) => meters).find((meter) => keyOf(meter) === key);

export function useSelectedEnergyMeter() {
  const key = useAtomValue(selectedMeterKey);
  return find(useLoadedGroups(), key);
}

export function useSelectedEnergyMeterGroup() {
  const [key, setKey] = useAtom(selectedGroupKey);
  const group = useLoadedGroups().find((candidate) => find([candidate], key));
  return [group, ({ meters }: EnergyMeterGroup) => setKey(keyOf(meters[0]!))] as const;
}

export const useAddressCount = () => useLoadedGroups().length;
export const useSubmitReadingForm = () => useAtom(submitReadingForm);
/** Returns the function that selects a meter and empties the form. */
export const useStartReading = () => useSetAtom(startReading);
