import type { Customer } from '../customers';
import { customerData, type World } from '../core/world';
import { customerServices, inGroup, type Service } from '../services/data';

export type Register = { id: string; label: string; noOfDials: number; tpr: string };

export type Read = {
  id: string;
  readAt: Date;
  source: string;
  isEstimated: boolean;
  isSuppressed?: boolean;
  /** The values by register id. */
  values: Record<string, number>;
};

export type Meter = {
  type: 'EnergyMRElectricityMeter' | 'EnergyMRGasMeter' | 'EnergyMRFitMeter';
  id: string;
  serialNumber: string;
  serviceId: string;
  status: 'Live' | 'Pending' | 'Ended';
  isSmart: boolean;
  endsOn?: Date;
  address: Address;
  registers: Register[];
  /** Oldest first. */
  reads: Read[];
};

type Address = { uprn: string; addressLine1: string; town: string; postcode: string };

const DAY = 86_400_000;
const MONTH = 30.4 * DAY;

const one = (label: string): Register[] => [{ id: '01', label, noOfDials: 5, tpr: '00001' }];
const TWO_RATES: Register[] = [
  { id: '01', label: 'Day', noOfDials: 5, tpr: '00043' },
  { id: '02', label: 'Night', noOfDials: 5, tpr: '00210' },
];

const types: Partial<Record<Service['name'], Meter['type']>> = {
  ELECTRICITY: 'EnergyMRElectricityMeter',
  GAS: 'EnergyMRGasMeter',
  FEED_IN_TARIFF: 'EnergyMRFitMeter',
};

/** How much a register counts up in a month. */
const monthlyUse = (type: Meter['type'], place: number) =>
  type === 'EnergyMRGasMeter' ? 42 : type === 'EnergyMRFitMeter' ? 95 : place === 0 ? 170 : 88;

const sources = ['CUSTOMER_APP', 'UNKNOWN', 'CUSTOMER_WEB', 'UNKNOWN', 'CUSTOMER_TELEPHONE', 'ENGINEER'];

/** Creates a reading for each month. Every other one is an estimate, unless the meter is smart. */
function createReads(meter: Omit<Meter, 'reads'>, since: Date, until: Date): Read[] {
  const months = Math.floor((until.getTime() - since.getTime()) / MONTH);
  return Array.from({ length: months + 1 }, (_, month): Read => {
    const isEstimated = !meter.isSmart && month % 2 === 1;
    // One reading has a digit too many, and doesn't count.
    const isTypo = month === 8 && !meter.isSmart;
    return {
      id: `${meter.id}-read-${month + 1}`,
      readAt: new Date(since.getTime() + month * MONTH),
      source: `METER_READ_SOURCE_${meter.isSmart ? 'SMART_METER' : sources[month % sources.length]}`,
      isEstimated,
      isSuppressed: isTypo,
      values: Object.fromEntries(
        meter.registers.map(({ id }, place) => {
          const use = monthlyUse(meter.type, place);
          const value = 1200 + 700 * place + use * month + (isTypo ? 61_000 : 0);
          return [id, Math.round(value)];
        }),
      ),
    };
  });
}

/** Customers with two electricity rates, and customers with smart meters. */
const twoRates = ['acc-1001', 'acc-1009'];
const smart = ['acc-1003', 'acc-1006'];
/** Customers who have just moved: their service continues, but their new meter has no readings yet. */
const movedIn = ['acc-1016'];

function createMeter(customer: Customer, world: World, service: Service, place: number): Meter {
  const type = types[service.name]!;
  const isElectricity = type === 'EnergyMRElectricityMeter';
  const isSmart = smart.includes(customer.id) || (customer.id === 'acc-1001' && type === 'EnergyMRGasMeter');
  const number = Number(customer.id.slice(-4)) * 10 + place;
  const meter = {
    type,
    id: service.status === 'LIVE' ? `meter-${number}` : '',
    serialNumber: `${isElectricity ? 'S' : type === 'EnergyMRGasMeter' ? 'G' : 'F'}${73_100_000 + number}`,
    serviceId: service.id,
    status: service.status === 'LIVE' ? ('Live' as const) : ('Pending' as const),
    isSmart: isSmart && type !== 'EnergyMRFitMeter',
    address: {
      uprn: `1000${number}`.slice(0, -1),
      addressLine1: `${Number(customer.id.slice(-2)) + 11} Mill Lane`,
      town: 'Larkford',
      postcode: `LK${Number(customer.id.slice(-2))} 4QV`,
    },
    registers: isElectricity && twoRates.includes(customer.id) ? TWO_RATES : one('Total'),
  };
  const { liveSince } = service;
  const isNew =
    movedIn.includes(customer.id) ||
    (liveSince && world.startedAt.getTime() - liveSince.getTime() < 10 * DAY);
  const reads =
    liveSince && !isNew ? createReads(meter, liveSince, new Date(world.startedAt.getTime() - 5 * DAY)) : [];
  return { ...meter, reads };
}

/** Days since customers left a flat. Its final bill waits for their last meter reading. */
const daysSinceMove: Partial<Record<string, number>> = { 'acc-1005': 3, 'acc-1016': 2 };

function leftFlat(customer: Customer, world: World): Meter[] {
  const days = daysSinceMove[customer.id];
  if (!days) return [];
  const meter = {
    type: 'EnergyMRElectricityMeter' as const,
    id: 'meter-left',
    serialNumber: 'S73199001',
    serviceId: `${customer.id}-left`,
    status: 'Live' as const,
    isSmart: false,
    endsOn: new Date(world.startedAt.getTime() - days * DAY),
    address: {
      uprn: '200010071',
      addressLine1: 'Flat 4, 2 Station Road',
      town: 'Larkford',
      postcode: 'LK2 1AB',
    },
    registers: one('Total'),
  };
  const since = new Date(world.startedAt.getTime() - 430 * DAY);
  return [{ ...meter, reads: createReads(meter, since, new Date(world.startedAt.getTime() - 20 * DAY)) }];
}

/** A customer's meters with all their readings. */
export const meters = customerData((customer, world): Meter[] => {
  const energy = inGroup(customerServices(world, customer).services, 'energy');
  return [
    ...energy.map((service, place) => createMeter(customer, world, service, place)),
    ...leftFlat(customer, world),
  ];
});

/** The readings that count. A suppressed one is only in the history. */
export const acceptedReads = ({ reads }: Meter) => reads.filter(({ isSuppressed }) => !isSuppressed);

/** Adds a reading. A repeated request adds nothing. */
export function submitReading(world: World, meter: Meter, readAt: Date, values: Record<string, number>) {
  const id = `${meter.id}-${readAt.getTime()}`;
  if (meter.reads.some((read) => read.id === id)) return;
  const latest = acceptedReads(meter).findLast(({ isEstimated }) => !isEstimated);
  meter.reads.push({
    id,
    readAt,
    source: 'METER_READ_SOURCE_CUSTOMER_APP',
    isEstimated: false,
    // Such a rise since the last reading can only be a mistake.
    isSuppressed: Object.entries(values).some(
      ([register, value]) => value - (latest?.values[register] ?? value) > 20_000,
    ),
    values,
  });
}

const fuels = {
  EnergyMRElectricityMeter: 'Electricity',
  EnergyMRGasMeter: 'Gas',
  EnergyMRFitMeter: 'Feed-in tariff',
};

/** The texts on a bill of that day about the readings that it is based on. */
export const readingsAt = (world: World, customer: Customer, day: Date) =>
  meters(world, customer).flatMap((meter) => {
    const read = acceptedReads(meter).findLast(({ readAt }) => readAt <= day);
    if (!read) return [];
    const date = read.readAt.toLocaleDateString('en-GB', { timeZone: 'Europe/London', dateStyle: 'medium' });
    const values = meter.registers.map(
      ({ id, label }) => `${label} ${String(read.values[id]).padStart(5, '0')}`,
    );
    return `${fuels[meter.type]}: ${values.join(', ')} on ${date}${read.isEstimated ? ' (estimated)' : ''}`;
  });
