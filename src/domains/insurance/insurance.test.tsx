/*
 * Tests the insurance screens in the whole app against a sandbox server. The tests change the
 * sandbox's world directly to stand for things that happen outside the app, and add faults to make
 * chosen operations fail, hang or lose their response. They then check what the customer sees,
 * which route is open and what the server has stored. Faults are mostly added after the app has
 * opened, just before the step they should hit.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { testApp } from '@tests/support/app';
import { createPolicy, policies, renewalDates } from '@sandbox/insurance/data';
import { phone } from '@/core/platform/phone-panel/phone';
import { policyDocuments } from './details/policyDocuments';
import { getQuoteAddress, isQuotePage } from './quotes/quotePages';

const app = testApp();
const { sandbox } = app;
/**
 * Finds a customer of the sandbox by first name. The name must exist, since the result is used
 * without a check.
 */
const named = (name: string) => sandbox.world.customers.find(({ firstName }) => firstName === name)!;

test('in the old look, a single policy opens without a list, and has the phone number for claims', async () => {
  // One flag that is off is enough for the old look, because useHasNewLook needs both.
  await app.open({ customer: 'Alex', flags: { service_dashboard_and_home_page: false } });
  await app.go('InsuranceServices');
  await app.pressText('Boiler & Home Cover');
  await app.press('claims-number');
  await waitFor(() => expect(phone.state.lastDialled).toBe('08000000002'));
});

test('the claims line of a known policy is there although the server doesn’t respond', async () => {
  await app.open({ flags: { insuranceAppRedesign: false } });
  await app.go('BoilerInsurancePolicyList');
  await screen.findByTestId('claims-number');
  await app.goBack();
  // Added only after the first visit, which has loaded the policy. The second visit then has to
  // show the claims number from what the app already knows.
  sandbox.faults.add({ operation: 'InsurancePolicies', kind: 'never' });
  await app.go('BoilerInsurancePolicyList');
  await screen.findByTestId('claims-number');
});

test('a second policy that was bought elsewhere shows in a list', async () => {
  await app.open();
  await app.go('BoilerInsurancePolicyList');
  await waitFor(() => expect(app.route()).toBe('BoilerInsurancePolicyDetails'));
  await app.goBack();
  // Changes only the server's data. The list can appear only if the next visit asks the server
  // again, and the default customer has to be the one changed here.
  policies(sandbox.world, named('Alex')).push(createPolicy('BOILER', sandbox.world.now()));
  await app.go('BoilerInsurancePolicyList');
  await screen.findByText('Your boiler & home cover policies');
  // With one policy the same route had moved on to the details; with two it stays on the list.
  expect(app.route()).toBe('BoilerInsurancePolicyList');
});

test('the new look lists all policies, and marks only current ones as live', async () => {
  await app.open({ customer: 'Hana' });
  await app.go('InsuranceServices');
  // Counts the footers, which only tiles with a details route have. The six tiles split into five
  // live policies and one that starts later.
  expect(await screen.findAllByText('View policy details')).toHaveLength(6);
  expect(screen.getAllByText('Live')).toHaveLength(5);
  expect(screen.getAllByText(/^Starts on/)).toHaveLength(1);
  await app.pressText('Velmont');
  await app.press('claims-number');
  await waitFor(() => expect(phone.state.lastDialled).toBe('08000000003'));
});

test.each([
  ['InsuranceServices', 'InsurancePolicies'],
  ['HomeInsurancePolicyList', 'InsurancePolicies'],
])('a failure on %s shows an error, and no offer', async (route, operation) => {
  await app.open({ customer: 'Hana' });
  // The fault is used up by the first request, so the one after 'Try again' succeeds.
  sandbox.faults.add({ operation, kind: 'error', times: 1 });
  await app.go(route);
  await screen.findByText('Sorry, something went wrong');
  // A failed load must not look like a customer without policies, who would be offered a quote.
  expect(screen.queryByText('Get a quote')).toBeNull();
  await app.pressText('Try again');
  await screen.findAllByText(/Station Road/);
});

test('a policy that was bought in a quote shows after the way back', async () => {
  await app.open({ customer: 'Omar' });
  await app.go('HomeInsurancePolicyList');
  await app.pressText('Get a quote');
  await waitFor(() => expect(app.route()).toBe('HomeInsuranceQuote'));
  // The purchase happens while the quote is open. Going back must therefore load the policies
  // again, and the single policy then opens at once.
  policies(sandbox.world, named('Omar')).push(createPolicy('HOME_BUILDING_CONTENTS', sandbox.world.now()));
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe('HomeInsurancePolicyDetails'));
});

test('the new look shows policies that were bought in a quote or in the phone’s browser', async () => {
  const buy = (product: 'HOME_BUILDING_CONTENTS' | 'BOILER') =>
    policies(sandbox.world, named('Omar')).push(createPolicy(product, sandbox.world.now()));
  // Both flags are set because the new look needs them together.
  const newLook = { insuranceAppRedesign: true, service_dashboard_and_home_page: true };
  await app.open({ customer: 'Omar', flags: newLook });
  await app.go('InsuranceServices');
  await screen.findByText('Get Home Insurance');
  // Goes to the quote by its route, since a press on the card would open a web address instead.
  await app.go('HomeInsuranceQuote');
  buy('HOME_BUILDING_CONTENTS');
  await app.goBack();
  // The customer now has home but not boiler cover, so getSuggestedActions returns boiler cover
  // and the additional property.
  await screen.findByText('Insure an additional property');
  buy('BOILER');
  // Leaving and returning are separate steps, so the app can react to each. The return is what has
  // to refresh the policies, as no screen changes here.
  await act(async () => phone.set({ isAway: true }));
  await act(async () => phone.set({ isAway: false }));
  // With both kinds of cover the suggestion for boiler cover goes away.
  await waitFor(() => expect(screen.queryByText('Get Boiler & Home Cover')).toBeNull());
});

test('several policies are listed, and open from there', async () => {
  await app.open({ customer: 'Hana' });
  await app.go('HomeInsurancePolicyList');
  await app.pressText('Flat 4, 2 Station Road Larkford');
  await waitFor(() => expect(app.route()).toBe('HomeInsurancePolicyDetails'));
  await screen.findByText('Buildings');
});

test('documents keep the numbers of the server’s list, also after an empty entry', () => {
  const [schedule, booklet] = ['Policy Schedule', 'Policy Booklet'].map((name) => ({
    id: name,
    name,
    url: null,
  }));
  // The empty entry keeps place 1, so the booklet stays at 2. Removing the gap before counting
  // would give it 1.
  expect(policyDocuments({ documents: [schedule!, null, booklet!] }).map(({ testID }) => testID)).toEqual([
    'policy-document-button-0',
    'policy-document-button-2',
  ]);
});

// The first two kinds are told as failures, and the third as an unknown result. The apostrophes in
// the messages are of two kinds and have to match the shown text exactly.
test.each([
  ['error', 'We couldn’t change your auto-renewal. Please try again later.'],
  ['false', 'We couldn’t change your auto-renewal. Please try again later.'],
  ['null', /^We don't know yet whether your auto-renewal was changed/],
])(
  'a change of the auto-renewal that ends with "%s" says so, and the next one is saved',
  async (kind, message) => {
    // This is the sandbox's own object and not a copy, so its renewsItself shows below what the
    // server has saved.
    const [policy] = policies(sandbox.world, named('Hana')).filter(({ product }) => product === 'BOILER');
    await app.open({ customer: 'Hana' });
    await app.go('BoilerInsurancePolicyDetails', { policyId: policy!.id });
    const toggle = await screen.findByLabelText('Auto-renew my policy');
    sandbox.faults.add({ operation: 'UpdateInsurancePolicyAutoRenewal', kind, times: 1 });
    await act(async () => fireEvent.click(toggle));
    await screen.findByText(message);
    // The toggle must be back at its old value, as nothing was saved.
    expect(toggle.getAttribute('aria-checked')).toBe('true');
    await app.pressText('Ok');
    // The fault applied to one request only, so this second try reaches the server and is saved.
    await act(async () => fireEvent.click(toggle));
    await waitFor(() => expect(toggle.getAttribute('aria-checked')).toBe('false'));
    expect(policy!.renewsItself).toBe(false);
    // The event is sent by onDone, with the choice and the product of the change that went
    // through.
    const [event] = await app.events('insurance_auto_renew_preference_update_attempted');
    expect(event!.data).toEqual({ auto_renew_is_selected: false, insurance_product: 'BOILER' });
  },
);

test('an auto-renewal that was changed by phone shows when the customer returns to the policy', async () => {
  const [policy] = policies(sandbox.world, named('Hana')).filter(({ product }) => product === 'BOILER');
  await app.open({ customer: 'Hana' });
  await app.go('BoilerInsurancePolicyDetails', { policyId: policy!.id });
  const toggle = await screen.findByLabelText('Auto-renew my policy');
  await act(async () => phone.set({ isAway: true }));
  // Changed between leaving and returning, so only a refresh on the return can bring the new value
  // to the toggle.
  policy!.renewsItself = false;
  await act(async () => phone.set({ isAway: false }));
  await waitFor(() => expect(toggle.getAttribute('aria-checked')).toBe('false'));
});

test('a changed auto-renewal whose response was lost isn’t called failed', async () => {
  const [policy] = policies(sandbox.world, named('Hana')).filter(({ product }) => product === 'BOILER');
  await app.open({ customer: 'Hana' });
  await app.go('BoilerInsurancePolicyDetails', { policyId: policy!.id });
  const toggle = await screen.findByLabelText('Auto-renew my policy');
  // The server makes the change but its response doesn't arrive. The action's check then asks for
  // the policy and finds false, which equals the choice. It returns that false as a confirmed
  // result; only undefined would mean that the change wasn't found.
  sandbox.faults.add({ operation: 'UpdateInsurancePolicyAutoRenewal', kind: 'lost', times: 1 });
  await act(async () => fireEvent.click(toggle));
  await waitFor(() => expect(toggle.getAttribute('aria-checked')).toBe('false'));
  // A message in a dialog would mean that the change was reported as failed or unknown.
  expect(document.querySelector('dialog')).toBeNull();
});

/**
 * Types a date that lies the given number of days ahead and returns it as year-month-day. The
 * field is filled with digits only, day first, and has to add the dashes itself: day 07 and month
 * 05 are typed as 0705 and shown as 07-05, each followed by the year. The date is taken in UTC,
 * which fits the midnight in UTC that the server is expected to store.
 */
async function enterRenewal(days: number) {
  const date = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
  const field = await screen.findByTestId<HTMLInputElement>('renewal-date-input');
  const [year, month, day] = date.split('-');
  await act(async () => fireEvent.change(field, { target: { value: `${day}${month}${year}` } }));
  expect(field.value).toBe(`${day}-${month}-${year}`);
  return date;
}

test('a renewal date that couldn’t be sent stays in the field, and a near date leads to a quote', async () => {
  await app.open();
  await app.go('DashboardHomeInsuranceRenewalDate');
  const soon = await enterRenewal(20);
  sandbox.faults.add({ operation: 'SubmitExternalHomeInsuranceRenewalDate', kind: 'error', times: 1 });
  // The spy has to be in place before the press, so that it catches the announcement of the error.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await app.press('renewal-date-submit-button');
  await screen.findByText('Submit error. Try again...');
  // Compares all calls, so an error that is read out twice fails the test as well.
  expect(announce.mock.calls).toEqual([['Submit error. Try again...']]);
  // The button carries the error as its label, and pressing it sends the same date again.
  await app.pressText('Submit error. Try again...');
  await app.pressText('Get a quote');
  await waitFor(() => expect(app.route()).toBe('HomeInsuranceQuote'));
  // Exactly one date is stored, so the failed attempt has left nothing behind.
  expect(renewalDates(sandbox.world, named('Alex'))).toEqual([`${soon}T00:00:00.000Z`]);
});

test('a customer who leaves while the renewal date is being sent stays on the new screen', async () => {
  await app.open();
  await app.go('AccountSettings');
  await app.go('DashboardHomeInsuranceRenewalDate');
  // At 200 days the renewal is far off, so the customer gets a message of thanks and not the way
  // to a quote.
  await enterRenewal(200);
  // Holds the response back until letGo is called, which leaves time to go to another screen while
  // the date is still being sent.
  const letGo = sandbox.faults.hold('SubmitExternalHomeInsuranceRenewalDate');
  await app.press('renewal-date-submit-button');
  await app.goBack();
  await app.go('AccountSettings');
  letGo();
  await screen.findByText("Thank you. We'll be in touch as your renewal approaches.");
  await app.pressText('Ok');
  // Closing the message must not navigate, because the form it belongs to is no longer open.
  expect(app.route()).toBe('AccountSettings');
});

test('parameters from links are escaped in the address of a quote', () => {
  // An escaped slash can't climb to another path, and the escaped & keeps 'a&b' as one value
  // instead of starting a second parameter.
  expect(getQuoteAddress('boiler-insurance', '../../x?', 'a&b')).toMatch(
    /\/insurance\/boiler-insurance\/quote\/..%2F..%2Fx%3F\?xsel=a%26b$/,
  );
  expect(
    ['https://qv.example/insurance/home-insurance/quote/1', 'https://account.qv.example/x', ''].map(
      isQuotePage,
    ),
  ).toEqual([true, true, true]);
  // The host alone isn't enough here: the list of policies on the same host as the quote is not a
  // quote page.
  expect(isQuotePage('https://qv.example/insurance/policies')).toBe(false);
});
