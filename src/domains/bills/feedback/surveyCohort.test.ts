/*
 * Checks who is asked about the old design, by trying every possible last digit for each kind of
 * customer.
 */
import { ServiceName, ServiceStatus } from '@/core/graphql/schema.generated';
import { ServiceNames } from '../list/useGetLiveServices';
import { shouldShowOldBillFeedbackForm } from './surveyCohort';

const { Broadband, Energy, Insurance, Mobile } = ServiceNames;
const { Gas, Electricity, FeedInTariff } = ServiceName;

// The second row fixes the precedence: insurance wins over a cashback card, so the digit is 1 and
// not 5. A feed-in tariff doesn't count as a second supply of electricity.
test.each([
  ['a mobile', [Mobile, Energy], [Gas], false, '1'],
  ['insurance and a card', [Insurance], [], true, '1'],
  ['a card', [Energy], [Electricity], true, '5'],
  ['gas', [Energy], [Gas], false, '8'],
  ['gas, electricity and broadband', [Broadband, Energy], [Gas, Electricity, FeedInTariff], false, '8'],
  ['electricity alone', [Energy], [Electricity], false, undefined],
  ['two supplies of gas', [Energy], [Gas, Gas], false, undefined],
  ['broadband alone', [Broadband], [], false, undefined],
] as const)(
  'customers with %s get the survey by the last digit of their account number',
  (_, liveServices, supplies, hasCashback, digit) => {
    const energyServices = supplies.map((name) => ({ name, status: ServiceStatus.Live }));
    // The x stands for an account number without a final digit, which must not match. The list of
    // matches also shows that no second digit is accepted.
    const asked = [...'0123456789x'].filter((last) =>
      shouldShowOldBillFeedbackForm({
        liveServices,
        energyServices,
        hasCashback,
        accountNumber: `4007000${last}`,
      }),
    );
    expect(asked).toEqual(digit ? [digit] : []);
  },
);
