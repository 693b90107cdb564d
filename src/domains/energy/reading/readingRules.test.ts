/*
 * Checks how typed digits are judged against a meter's earlier readings, and how readings are
 * matched to registers. Small builders make a reading and a cut-down meter, and the table pairs
 * each case with the error or warning it must give. Each row goes through mapRegisterReadings
 * first, so checkReading gets a register with its values filled in, as the screens would pass it.
 */
import type { EnergyMRMeter } from '../meters/meterRules';
import { checkReading, getRegisterValueAndLabel, mapRegisterReadings } from './readingRules';

type Read = { isEstimated: boolean; registerReading: { registerId: string; value: string }[] };

/**
 * The id defaults to '1' while the meter's register is '01', so the table's rows also depend on
 * ids being matched without their leading zeros.
 */
const read = (value: string, isEstimated = false, registerId = '1'): Read => ({
  isEstimated,
  registerReading: [{ registerId, value }],
});

/**
 * Leaving out latestActualRead copies latestRead, but an explicit null stays null. The row for a
 * meter with only an estimate needs that difference.
 */
const meter = (latestRead: Read | null, latestActualRead = latestRead, type = 'EnergyMRElectricityMeter') =>
  ({
    __typename: type,
    registers: [{ id: '01', label: 'Day', noOfDials: 5, tpr: '' }],
    latestRead,
    latestActualRead,
  }) as unknown as EnergyMRMeter;

const TOO_FEW = 'ERROR_DIGITS_TOO_LOW';
const TOO_LOW = 'ERROR_READING_TOO_LOW';
const actual = read('1000');
const estimated = read('1500', true);

// With an estimate of 1500 and an actual of 1000, 01200 passes the actual but is below the
// estimate, so it only warns. 00900 is below both, and the error is returned before the warning is
// worked out.
test.each`
  about                               | latest       | lastActual | digits     | error        | hasWarning
  ${'nothing typed'}                  | ${actual}    | ${actual}  | ${''}      | ${undefined} | ${undefined}
  ${'too few digits'}                 | ${actual}    | ${actual}  | ${'2000'}  | ${TOO_FEW}   | ${undefined}
  ${'one below the last actual'}      | ${actual}    | ${actual}  | ${'00999'} | ${TOO_LOW}   | ${undefined}
  ${'the last actual again'}          | ${actual}    | ${actual}  | ${'01000'} | ${undefined} | ${false}
  ${'between actual and estimate'}    | ${estimated} | ${actual}  | ${'01200'} | ${undefined} | ${true}
  ${'below both'}                     | ${estimated} | ${actual}  | ${'00900'} | ${TOO_LOW}   | ${undefined}
  ${'the estimate itself'}            | ${estimated} | ${actual}  | ${'01500'} | ${undefined} | ${false}
  ${'never read by anybody'}          | ${estimated} | ${null}    | ${'00001'} | ${undefined} | ${true}
  ${'an opening reading'}             | ${null}      | ${null}    | ${'00000'} | ${undefined} | ${false}
  ${'an opening reading, unfinished'} | ${null}      | ${null}    | ${'12'}    | ${TOO_FEW}   | ${undefined}
`('a reading is checked: $about', ({ latest, lastActual, digits, error, hasWarning }) => {
  const read = meter(latest, lastActual);
  const [register] = mapRegisterReadings(read);
  // Comparing with undefined keeps an expected false in the result. A plain truth test would drop
  // it and expect an empty object.
  expect(checkReading(read, register!, digits)).toEqual({
    ...(error && { error }),
    ...(hasWarning !== undefined && { hasWarning }),
  });
});

test.each(['1', '01', '001'])('a reading finds its register by the id %s', (id) => {
  const read = meter({ isEstimated: false, registerReading: [{ registerId: id, value: '42' }] });
  expect(mapRegisterReadings(read)).toMatchObject([{ id: '01', value: '42', actualValue: '42' }]);
  // The value is padded to the five dials. The label 'Day' must be absent, because the meter has
  // one register.
  expect(getRegisterValueAndLabel(id, '42', read)).toEqual({ parsedValue: '00042' });
});

test('a feed-in meter has a single register, even without a reading', () => {
  const fit = (latestFitRead: object | null) =>
    ({ ...meter(null, null, 'EnergyMRFitMeter'), latestFitRead }) as unknown as EnergyMRMeter;
  const own = { id: 'FIT_METER', noOfDials: 5 };
  // Matching an array also checks its length, so the '01' register that the builder adds must not
  // appear.
  expect(mapRegisterReadings(fit(null))).toMatchObject([own]);
  expect(mapRegisterReadings(fit({ registerValue: '77' }))).toMatchObject([{ ...own, actualValue: '77' }]);
});
