/*
 * Checks the meter rules against a clock fixed at 15 March 2027: supply states, grouping by
 * address, notices and incomplete meters. Dates are given as offsets in days from that clock,
 * which puts the cases right on the limits of 5 and 30 days.
 */
import {
  type EnergyMRMeter,
  formatMeterAddress,
  getMeterAlert,
  getMeterSEDState,
  getReadDateText,
  takesReadings,
  groupMetersByAddress,
} from './meterRules';

/**
 * With the fixed clock, `day(-1)` is "2027-03-14". It must be called inside a test: the tables of
 * `test.each` are built before `beforeAll` sets the clock, so they hold offsets instead of dates.
 */
const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

beforeAll(() => jest.useFakeTimers({ now: new Date('2027-03-15T13:00:00Z'), doNotFake: ['queueMicrotask'] }));
afterAll(() => jest.useRealTimers());

test.each([
  ['goes on', null, -10, 'active'],
  ['ends in three days', 3, -10, 'active'],
  ['ended today, and is to be read once more', 0, -10, 'active'],
  ['ended three days ago, and is to be read once more', -3, -10, 'active'],
  ['ended three days ago and was read on that day', -3, -3, 'inactive'],
  ['ended three days ago and was never read', -3, undefined, 'active'],
  ['ended six days ago', -6, -10, 'inactive'],
  ['ended 30 days ago', -30, -40, 'inactive'],
  ['ended 31 days ago', -31, -40, 'hide'],
])('a supply that %s', (_, end, lastRead, state) => {
  // A missing reading must stay `undefined` here. Null would mean a reading without a date, for
  // which the state is active whatever the end date.
  expect(
    getMeterSEDState(end === null ? null : day(end), lastRead === undefined ? undefined : day(lastRead)),
  ).toBe(state);
});

/**
 * By default a live, complete gas meter without an end date; `more` overrides single fields. The
 * cast allows the other fields to be left out.
 */
const meter = (address: object | null, more: object = {}) =>
  ({
    __typename: 'EnergyMRGasMeter',
    status: 'Live',
    endDate: null,
    address,
    registers: [{ noOfDials: 5 }],
    ...more,
  }) as EnergyMRMeter;

test('meters are grouped by address, whatever its spelling', () => {
  const plain = { addressLine1: ' 1 High Street ', addressLine2: '', town: 'Bath', postcode: 'BA1 1AA' };
  const meters = [
    meter(plain),
    null,
    meter({ ...plain, addressLine1: '1, high street' }),
    meter({ ...plain, uprn: '7' }),
    meter({ uprn: '7' }),
    meter(null),
  ];
  // The first and third meter share the key "1highstreetbathba11aa", and the fourth and fifth
  // share the UPRN "7". The null entry and the meter without an address are dropped.
  expect(groupMetersByAddress(meters).map((group) => group.meters.length)).toEqual([2, 2]);
  expect(formatMeterAddress(meters[0]!)).toBe('1 High Street, Bath, BA1 1AA');
});

test('a meter’s notice names the end of its supply only from that day on', () => {
  const latestRead = { readDate: day(-20) };
  expect(getMeterAlert(meter({}, { endDate: day(-1), latestRead }))?.text).toBe(
    'This service ended on 14/03/27',
  );
  expect(getMeterAlert(meter({}, { endDate: day(1), latestRead }))).toBeUndefined();
  expect(getMeterAlert(meter({}, { latestRead: null }))?.text).toBe('Please provide a meter reading');
  // A meter that was never read takes its last reading until five days after the end.
  const neverRead = (days: number) =>
    getMeterAlert(meter({}, { endDate: day(days), latestRead: null }))?.text;
  // Five days is not yet more than five, so the meter still takes a reading; at six, the notice
  // about the end takes over.
  expect(neverRead(-5)).toBe('Please provide a meter reading');
  expect(neverRead(-6)).toBe('This service ended on 09/03/27');
  expect([0, -1, -2].map((days) => getReadDateText(day(days)))).toEqual(['Today', 'Yesterday', '13/03/27']);
});

test.each([
  ['without registers', []],
  ['with a register without dials', [{ noOfDials: 5 }, { noOfDials: 0 }]],
])('a meter %s takes no reading, and says why', (_, registers) => {
  const incomplete = meter({}, { registers, latestRead: null });
  expect(takesReadings(incomplete)).toBe(false);
  // The missing reading doesn't lead to the warning, because incompleteness is checked first.
  expect(getMeterAlert(incomplete)?.text).toBe('We’re still gathering the data for your gas meter.');
});
