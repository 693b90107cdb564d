import { type EnergyMRMeter, FIT_METER, getMeterTypeText } from '../meters/meterRules';

/** A register of a meter, with its latest readings. */
export type MappedRegister = EnergyMRMeter['registers'][number] & {
  /** The latest reading, estimated or not. */
  value?: string;
  /** The latest reading that isn't an estimate. */
  actualValue?: string;
};

type RegisterReadings = readonly { registerId: string; value: string }[];

/** The API sends the same id with and without leading zeros, and in either case. */
const plain = (id: string) => id.toLowerCase().replace(/^0+/, '');

const valueOf = (readings: RegisterReadings | undefined, id: string) =>
  readings?.find(({ registerId }) => plain(registerId) === plain(id))?.value;

export function mapRegisterReadings(meter: EnergyMRMeter): MappedRegister[] {
  if (meter.__typename === 'EnergyMRFitMeter') {
    const value = meter.latestFitRead?.registerValue ?? undefined;
    return [{ id: FIT_METER, label: FIT_METER, noOfDials: 5, tpr: '', value, actualValue: value }];
  }
  const { latestRead, latestActualRead } = meter;
  return meter.registers.map((register) => ({
    ...register,
    value: valueOf(latestRead?.registerReading, register.id),
    actualValue: valueOf(latestActualRead?.registerReading, register.id),
  }));
}

export const parseReadingValueLength = (value: string, length: number) => value.padStart(length, '0');

/** A register's reading as the history shows it. */
export function getRegisterValueAndLabel(registerId: string, value: string, { registers }: EnergyMRMeter) {
  const register = registers.find(({ id }) => plain(id) === plain(registerId));
  if (!register) return { parsedValue: value };
  const parsedValue = parseReadingValueLength(value, register.noOfDials);
  return registers.length > 1 && register.label ? { parsedValue, label: register.label } : { parsedValue };
}

/** The label of a register's field: the register's name if the meter has several, and otherwise the fuel. */
export const getMeterLabelText = (meter: EnergyMRMeter, { label }: MappedRegister) =>
  meter.registers.length > 1 && label && label !== FIT_METER
    ? `Meter reading for ${label}`
    : `${getMeterTypeText(meter, true)} meter reading`;

export const isEstimated = (meter: EnergyMRMeter) =>
  meter.__typename !== 'EnergyMRFitMeter' && meter.latestRead?.isEstimated === true;

export const readingErrors = {
  ERROR_DIGITS_TOO_LOW: 'It looks like you’ve entered too few digits. Please check your meter reading.',
  ERROR_READING_TOO_LOW: 'Your meter reading can’t be lower than your last actual reading',
};

type Finding = { error?: keyof typeof readingErrors; hasWarning?: boolean };

/** An error blocks the reading. A warning doesn't. */
export function checkReading(meter: EnergyMRMeter, register: MappedRegister, digits = ''): Finding {
  const { noOfDials, value, actualValue } = register;
  if (digits === '') return {};
  if (digits.length < noOfDials) return { error: 'ERROR_DIGITS_TOO_LOW' };
  if (actualValue && Number(digits) < Number(actualValue)) return { error: 'ERROR_READING_TOO_LOW' };
  return { hasWarning: isEstimated(meter) && value !== undefined && Number(digits) < Number(value) };
}

/** Whether every register has digits without an error. */
export const canSend = (
  meter: EnergyMRMeter,
  registers: readonly MappedRegister[],
  values: Readonly<Record<string, string>>,
) =>
  registers.length > 0 &&
  registers.every(
    (register) => values[register.id] && !checkReading(meter, register, values[register.id]).error,
  );
