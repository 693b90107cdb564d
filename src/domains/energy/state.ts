import { atom, useAtom, useSetAtom } from 'jotai';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import type { EnergyMeterGroup, EnergyMRMeter } from './meters/meterRules';

/** What the customer reads off a meter. It stays until another reading begins, also without a connection. */
type SubmitReadingForm = {
  /** When the reading began, which is the moment that it is for. */
  readingDate: Date;
  /** The digits by the register's id. An empty field has no entry. */
  values: Record<string, string>;
};

const newForm = (): SubmitReadingForm => ({ readingDate: new Date(), values: {} });

const selectedEnergyMeter = atom<EnergyMRMeter>();
const selectedGroup = atom<EnergyMeterGroup>();
const addressCount = atom(0);
const submitReadingForm = atom(newForm());

/** Begins a reading of a meter. */
const startReading = atom(null, (_get, set, meter: EnergyMRMeter) => {
  set(selectedEnergyMeter, meter);
  set(submitReadingForm, newForm());
});

onLogout(() => {
  store.set(selectedEnergyMeter, undefined);
  store.set(selectedGroup, undefined);
  store.set(addressCount, 0);
  store.set(submitReadingForm, newForm());
});

export const useSelectedEnergyMeter = () => useAtom(selectedEnergyMeter);
export const useSelectedEnergyMeterGroup = () => useAtom(selectedGroup);
export const useAddressCount = () => useAtom(addressCount);
export const useSubmitReadingForm = () => useAtom(submitReadingForm);
export const useStartReading = () => useSetAtom(startReading);
