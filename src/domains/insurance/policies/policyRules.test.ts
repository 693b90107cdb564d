/*
 * Checks the policy rules at their edges: the moment a policy begins or ends, missing dates and
 * addresses, and products the app doesn't know. The state tests pass in a fixed moment, while the
 * status texts run against the real clock and so use dates far from today.
 */
import { configureDates } from '@/shell/start/configureDates';
import { InsuranceProduct } from '@/core/graphql/schema.generated';
import {
  byProduct,
  formatAddress,
  formatDate,
  formatTerm,
  getPolicyState,
  getStatusText,
  productInfo,
} from './policyRules';

// formatDate calls dayjs.utc, which comes from a plugin, so dates must be configured before the
// first test.
beforeAll(configureDates);

const NOW = Date.parse('2027-03-10T12:00:00Z');

// Both bounds count as reached when they equal the moment: a start at noon is active and an end at
// noon has ended. "Until tonight" ends at midnight UTC, 12 hours after NOW. A cancellation
// outranks a start that is still to come.
test.each([
  ['runs without an end', '2026-01-01', null, null, 'active'],
  ['runs until tonight', '2026-03-11', '2027-03-11', null, 'active'],
  ['begins tomorrow', '2027-03-11', '2028-03-11', null, 'pending'],
  ['begins at this very moment', '2027-03-10T12:00:00Z', null, null, 'active'],
  ['has just ended', '2026-03-10', '2027-03-10T12:00:00Z', null, 'ended'],
  ['was cancelled before it began', '2027-03-11', null, '2027-03-01', 'cancelled'],
])('a policy that %s', (_, startDate, endDate, cancellationDate, state) => {
  expect(getPolicyState({ startDate, endDate, cancellationDate }, NOW)).toBe(state);
});

test('dates are shown as the server sends them, and only a current policy is live', () => {
  // Half an hour before midnight UTC is already 2 March in zones further east, so this fails if
  // the date is formatted in local time.
  expect(formatDate('2024-03-01T23:30:00Z')).toBe('01/03/2024');
  expect(getStatusText({ startDate: '2099-02-01', endDate: null })).toBe('Starts on 01/02/2099');
  expect(getStatusText({ startDate: '2024-02-01', endDate: null })).toBe('Live');
  expect([formatAddress({ line1: '1 High Street' }), formatAddress(null)]).toEqual(['1 High Street', '']);
});

test('an unknown product has a plain title, and comes first', () => {
  // The cast stands for a value that a newer server might send and the enum lacks.
  const novel = { product: 'PET' as InsuranceProduct };
  expect(productInfo(novel)).toEqual({ title: 'Insurance' });
  const { Boiler, HomeContents, Unknown } = InsuranceProduct;
  const known = [{ product: Boiler }, { product: Unknown }, { product: HomeContents }];
  // The unknown value isn't in the order, so indexOf gives -1 and it sorts before Unknown at 0,
  // HomeContents at 3 and Boiler at 4.
  expect([...known, novel].toSorted(byProduct)).toEqual([
    novel,
    { product: Unknown },
    { product: HomeContents },
    { product: Boiler },
  ]);
});

test.each([
  ['2027-03-01', '2028-02-29', '01/03/2027 - 29/02/2028'],
  ['2027-03-01', null, '01/03/2027'],
  [null, '2028-02-29', '29/02/2028'],
])('the term from %s to %s reads "%s"', (startDate, endDate, text) => {
  // The cast lets the row without a start through, though the type promises a string. A missing
  // date takes its separator with it.
  expect(formatTerm({ startDate: startDate as string, endDate })).toBe(text);
});
