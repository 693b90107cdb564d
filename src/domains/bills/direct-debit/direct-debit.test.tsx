/*
 * Drives the Direct Debit steps through the whole app against a sandbox server, then checks the
 * screens, the server's records, the request log and the analytics events. The helpers cover a
 * step each and must run in the order of the steps, because each looks for controls that the step
 * before it has brought up. Faults are added before the request they apply to, and make it fail,
 * wait or lose its answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { crashReports } from '@tests/support/crashReports';
import { settled } from '@tests/support/settled';
import { billing, setUpDirectDebit } from '@sandbox/bills/data';
import { initSentry } from '@/core/crash';
import { beforeSend } from '@/shell/crash/beforeSend';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { BillsRoutes } from '../routeNames';
import { ERROR_ALERT_TITLE } from './newDirectDebit';

const app = testApp();
const { sandbox } = app;

const DETAILS = { holder: 'Alex Morgan', number: '38290041', sortCode: '200415' };

/**
 * Looks the record up anew on each call. Tests also write to it, to change what the server answers
 * next.
 */
const account = () => billing(sandbox.world, sandbox.world.customers[0]!);
const sent = (name: string) => sandbox.log.list().filter((entry) => entry.name === name);
/**
 * For example, "holder" gives the id `direct-debit-setup-form-holder-input`. Throws if the form
 * isn't on the screen.
 */
const field = (name: string) => screen.getByTestId<HTMLInputElement>(`direct-debit-setup-form-${name}-input`);
/**
 * Leaves the field after the change, as a customer would. The test of the errors expects the
 * messages right after this, without a submit.
 */
const type = (name: string, value: string) =>
  act(async () => {
    fireEvent.change(field(name), { target: { value } });
    fireEvent.blur(field(name));
  });
/** Presses a button of the dialog in front. */
const choose = async (label: string) => {
  const button = await screen.findByText(label, { selector: 'dialog button' });
  await act(async () => fireEvent.click(button));
};
/**
 * A button without the attribute counts as offered. Throws if there is no such button, so a
 * missing one can't pass for a disabled one.
 */
const isOffered = (testId: string) => screen.getByTestId(testId).getAttribute('aria-disabled') !== 'true';
/**
 * Lists the screens stacked in a tab, the lowest first. It relies on the tabs being the first
 * route of the root, and gives undefined for a tab that has no state of its own.
 */
const screensOf = (tab: string) =>
  RootNavigation.getRootState()!
    .routes[0]!.state!.routes.find(({ name }) => name === tab)
    ?.state?.routes.map(({ name }) => name);

async function openFromPayments() {
  await app.open();
  await app.go(BillsRoutes.Payments);
  await app.press('payment-details-set-up-direct-debit-button');
}

/**
 * The form must have just opened, since the question about the account holder comes first. The
 * name is typed with a space on either side, while the first test expects it in the request
 * without them. Called with undefined, it enters `DETAILS`.
 */
async function enter({ holder, number, sortCode } = DETAILS) {
  await choose('Continue');
  await type('holder', ` ${holder} `);
  await type('account-number', number);
  await type('sort-code', sortCode);
  await app.press('direct-debit-setup-form-submit-button');
}

async function agree() {
  await app.press('direct-debit-legal-agreement-checkbox');
  await app.press('direct-debit-legal-agreement-continue-button');
}

const confirm = () => app.press('direct-debit-confirm-confirmation-button');

// A dialog left open by one test would otherwise be found by `choose` in the next, or break the
// check that there is none.
afterEach(() => {
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
});

test('the payment details show a new Direct Debit at once', async () => {
  await openFromPayments();
  await enter();
  // Only the checkbox, which `agree` ticks next, makes this button available.
  expect(isOffered('direct-debit-legal-agreement-continue-button')).toBe(false);
  await agree();
  await screen.findByText('20-04-15');
  await confirm();
  await screen.findByText('All done');
  // The expected list has one entry, so a second request would fail here too.
  expect(sent('SetupDirectDebit').map(({ body }) => body)).toMatchObject([{ variables: { input: DETAILS } }]);
  expect(account()).toMatchObject({ paymentMethod: 'DIRECT_DEBIT' });

  // On the success screen the back button does the same as Done: it goes to the payments screen
  // and leaves nothing but the dashboard in the Home tab.
  await act(async () => phone.pressBack());
  expect(app.route()).toBe(BillsRoutes.Payments);
  expect(screensOf('Home')).toEqual(['Dashboard']);
  // Only `number.slice(4)` is kept for display, so "38290041" leaves "0041".
  expect(screen.getByTestId('payment-details-direct-debit-data-account-number').textContent).toBe('****0041');
  expect(screen.queryByTestId('make-a-payment')).toBeNull();
  // Only the payment method was loaded again. The rest came from the cache.
  const requests = sandbox.log.list().flatMap(({ service, name }) => (service === 'graphql' ? [name] : []));
  const later = requests.slice(requests.indexOf('SetupDirectDebit') + 1);
  expect(later.filter((name) => name !== 'GetPaymentMethod')).toEqual([]);
});

test('bank details leave the phone only in the two Direct Debit requests', async () => {
  // Starts crash reporting with the app's own `beforeSend`, so that the reports checked below have
  // passed through it.
  void initSentry(beforeSend);
  const { holder, number, sortCode } = DETAILS;
  // Puts all three details into the server's error text, the likeliest way for them to slip into a
  // crash report.
  const message = `${holder} has no account ${number} at ${sortCode}`;
  sandbox.faults.add({ operation: 'SetupDirectDebit', kind: 'error', message, times: 1 });
  await openFromPayments();
  await enter();
  await agree();
  await confirm();
  await choose('Ok');
  // Without this wait the log could be read before a report is in it, and the last check would
  // have nothing to look at.
  await waitFor(() => expect(crashReports(sandbox)).not.toEqual([]));
  await confirm();
  await app.events('direct_debit_setup_succeeded');
  // Leaves out the two requests that have to carry the details. The address is checked as well,
  // because the steps pass the details on as route parameters, and the sort code is looked for
  // both plain and with dashes.
  const others = sandbox.log.list().filter(({ name }) => !/^(Validate|Setup)DirectDebit$/.test(name));
  expect(JSON.stringify([location.href, others])).not.toMatch(/38290041|200415|20-04-15/);
});

test.each([
  ['from the payment details', openFromPayments, BillsRoutes.Payments],
  [
    'by a link',
    async () => {
      await app.open();
      await app.follow('qv://home/billing/direct-debit');
    },
    'Dashboard',
  ],
  [
    'in front of the tabs',
    async () => {
      await app.open();
      await app.go('DashboardDirectDebitSetup');
    },
    'Dashboard',
  ],
])('a customer who cancels returns to the previous screen: %s', async (_, come, start) => {
  const arrive = async () => {
    await come();
    await screen.findByTestId('direct-debit-setup-screen');
  };
  await arrive();
  await choose('Cancel');
  await waitFor(() => expect(app.route()).toBe(start));
  await app.events('direct_debit_account_holder_cancelled');
});

test('unfinished steps start again, with an empty form', async () => {
  await openFromPayments();
  await enter();
  await app.go(BillsRoutes.Payments);
  await app.press('payment-details-set-up-direct-debit-button');
  await choose('Continue');
  // The customer had already got as far as the legal agreements, yet the first step opens.
  expect(app.route()).toBe('DashboardDirectDebitSetup');
  expect(field('account-number').value).toBe('');
});

test('the form shows errors beside the fields, and keeps the entries', async () => {
  await openFromPayments();
  await choose('Continue');
  // Both entries are one digit short: seven digits instead of eight, and five instead of six.
  await type('account-number', '3829 004');
  await type('sort-code', '20 04 1');
  screen.getByText('Enter your 8-digit account number');
  screen.getByText('Enter your 6-digit sort code');
  // The name hasn't been touched yet, so its error has to wait until the form is submitted.
  expect(screen.queryByText('Enter the name on your bank account')).toBeNull();
  // The keyboard's "done" key submits the form.
  await act(async () => fireEvent.keyDown(field('sort-code'), { key: 'Enter' }));
  await screen.findByText('Enter the name on your bank account');
  // The refused submit leaves the entries in place, in the form the fields gave them.
  expect(['account-number', 'sort-code'].map((name) => field(name).value)).toEqual(['3829004', '20-04-1']);
  expect(isOffered('direct-debit-setup-form-submit-button')).toBe(false);

  await type('holder', 'Alex Morgan');
  await type('account-number', '38290041');
  await type('sort-code', '200415');
  expect(screen.queryByText(/^Enter your/)).toBeNull();
  expect(isOffered('direct-debit-setup-form-submit-button')).toBe(true);
});

test.each([
  ['valid details', DETAILS, true, ''],
  [
    'a closed account',
    { ...DETAILS, sortCode: '400000', number: '00000000' },
    false,
    'VALIDATE_DIRECT_DEBIT_RESULT_ACCOUNT_NOT_VALID',
  ],
  [
    "somebody else's account",
    { ...DETAILS, sortCode: '400000', number: '11111111' },
    false,
    'VALIDATE_DIRECT_DEBIT_RESULT_NAME_DOES_NOT_MATCH',
  ],
  ['a check that fails', undefined, false, 'VALIDATE_DIRECT_DEBIT_RESULT_UNKNOWN_ERROR'],
])(
  'analytics gets the result of the bank check, and the customer doesn’t wait for it: %s',
  async (_, details, isValid, reason) => {
    // With details given, the check is slowed by 300 ms, so the next step has to open while the
    // answer is still on its way. Without details the check fails, and `enter` falls back to
    // `DETAILS`.
    sandbox.faults.add({ operation: 'ValidateDirectDebit', kind: details ? 'slow' : 'error', ms: 300 });
    await openFromPayments();
    await enter(details);
    expect(app.route()).toBe('DashboardDirectDebitLegalAgreements');
    await app.events('direct_debit_initial_details_submitted');
    const [checked] = await app.events('direct_debit_account_validation_checks_completed');
    // The reason is an empty string for a valid account. The failed check has no reason of its own
    // and gets the general one.
    expect(checked!.data).toEqual({ is_valid: isValid, failure_reason: reason });
  },
);

test('a customer whose bank account is closed learns that the details are the problem', async () => {
  await openFromPayments();
  await enter({ ...DETAILS, sortCode: '400000', number: '00000000' });
  await agree();
  await confirm();
  // This message appears only if the server's error contains "failed validation". Other failures
  // get a more general text.
  await screen.findByText("We can't use this bank account");
});

// Each fault applies once, so the second confirmation reaches a working server.
test.each(['error', 'status', 'drop'])('after a failure (%s) the customer can try again', async (kind) => {
  sandbox.faults.add({ operation: 'SetupDirectDebit', kind, times: 1 });
  await openFromPayments();
  await enter();
  await agree();
  await confirm();
  await choose('Ok');
  expect(app.route()).toBe('DashboardDirectDebitConfirm');
  // The server has stored nothing, so the later success can only come from the second request.
  expect(account().directDebit).toBeUndefined();
  // The same details are sent again from a screen that has just opened.
  await app.goBack();
  await app.press('direct-debit-legal-agreement-continue-button');
  await confirm();
  await screen.findByText('All done');
});

// The second case ends in 0041, like the stored account. The payment details show just those four
// digits and would look the same before and after, so they can't serve as proof of the change.
test.each([
  ['the name', { ...DETAILS, holder: 'Grace Morgan' }],
  ['the account’s first digits', { ...DETAILS, number: '11110041' }],
])('a refused change of %s isn’t confirmed by the old Direct Debit', async (_, changed) => {
  // The sandbox calls the field `accountNumber`, so `number` is renamed before the old Direct
  // Debit is stored.
  const { number: accountNumber, ...directDebit } = DETAILS;
  setUpDirectDebit(sandbox.world, sandbox.world.customers[0]!, { ...directDebit, accountNumber });
  sandbox.faults.add({ operation: 'SetupDirectDebit', kind: 'false' });
  await app.open();
  await app.go(BillsRoutes.Payments);
  await app.press('payment-details-direct-debit-data-update-button');
  await enter(changed);
  await agree();
  await confirm();
  await screen.findByText(ERROR_ALERT_TITLE);
});

test.each([
  ['a new Direct Debit', 'Alex', 'payment-details-set-up-direct-debit-button'],
  ['another bank account', 'Grace', 'payment-details-direct-debit-data-update-button'],
])('the payment details show %s even if the response was lost', async (_, customer, button) => {
  // The server carries out the request, but its answer never arrives. The app therefore reports an
  // open outcome and loads the billing data again, which brings in the new digits.
  sandbox.faults.add({ operation: 'SetupDirectDebit', kind: 'lost', times: 1 });
  await app.open({ customer });
  await app.go(BillsRoutes.Payments);
  await app.press(button);
  // Ends in 0057, to tell the new account from the one in `DETAILS`.
  await enter({ ...DETAILS, number: '38290057' });
  await agree();
  await confirm();
  await screen.findByText('Direct Debit not confirmed');
  await app.go(BillsRoutes.Payments);
  await screen.findByText('****0057');
});

test('a new Direct Debit stays in the payment details while the server is behind', async () => {
  // The newest bill was to be paid by an earlier Direct Debit.
  account().billedPaymentMethod = 'DIRECT_DEBIT';
  await openFromPayments();
  await enter();
  await agree();
  await confirm();
  await screen.findByText('All done');
  const { directDebit } = account();
  // Takes the new Direct Debit out of the server's record again, which makes the server look as if
  // it hadn't caught up. It is kept in `directDebit` to be put back later.
  Object.assign(account(), { paymentMethod: 'CASH', directDebit: undefined });
  const asked = () => sent('GetPaymentMethod').length;
  // Counted before Done is pressed, so that the wait below proves that the payment method was
  // requested again, and not just read from the cache.
  const before = asked();
  await app.pressText('Done');
  await waitFor(() => expect(asked()).toBeGreaterThan(before));
  await screen.findByText('****0041');
  expect(screen.queryByTestId('make-a-payment')).toBeNull();
  await app.go(BillsRoutes.PaymentForm);
  await screen.findByText(/^Your bank pays your bills by Direct Debit/);

  // Once the server has listed it, its answers count again.
  Object.assign(account(), { paymentMethod: 'DIRECT_DEBIT', directDebit });
  await app.go(BillsRoutes.Payments);
  // Lets the answer that lists the Direct Debit arrive. From then on the app no longer puts its
  // own result before the server's.
  await settled();
  Object.assign(account(), { paymentMethod: 'CASH', directDebit: undefined });
  // Leaving the app and coming back makes it ask again, and this time "CASH" is believed.
  await act(async () => phone.set({ isAway: true }));
  await act(async () => phone.set({ isAway: false }));
  await screen.findByTestId('make-a-payment');
});

test('a Direct Debit that may exist is not confirmed', async () => {
  sandbox.faults.add({ operation: 'SetupDirectDebit', kind: 'drop', times: 1 });
  await openFromPayments();
  await enter();
  await agree();
  await confirm();
  await screen.findByText('Direct Debit not confirmed');
});

test('the customer can’t leave or submit again while the Direct Debit is set up', async () => {
  // Holds the request open until `letGo` is called, so the steps in between all happen during the
  // setup.
  const letGo = sandbox.faults.hold('SetupDirectDebit');
  await openFromPayments();
  await enter();
  await agree();
  await confirm();
  await screen.findByText('Confirming...');
  // A second press, the back button and a navigation are tried in turn, and none may have an
  // effect.
  await confirm();
  await act(async () => phone.pressBack());
  await app.go(BillsRoutes.Payments);
  expect(app.route()).toBe('DashboardDirectDebitConfirm');
  letGo();
  await screen.findByText('All done');
  expect(sent('SetupDirectDebit')).toHaveLength(1);
});

test('the form stays in its tab while the customer looks at another one', async () => {
  await openFromPayments();
  await choose('Continue');
  await type('holder', 'Alex Morgan');
  await app.press('navigation-tab-Home');
  expect(app.route()).toBe('Dashboard');
  await app.press('navigation-tab-More');
  // The More tab, where the steps were opened, still shows the form rather than its first screen.
  expect(app.route()).toBe('DashboardDirectDebitSetup');
  expect(field('holder').value).toBe('Alex Morgan');
});

test('a failure after the log-out shows no message', async () => {
  // The request never gets an answer, so it is still open when the customer logs out.
  sandbox.faults.add({ operation: 'SetupDirectDebit', kind: 'never' });
  await openFromPayments();
  await enter();
  await agree();
  await confirm();
  await screen.findByText('Confirming...');
  await act(logout);
  // Gives a late message time to appear before the check that there is none.
  await settled();
  expect(document.querySelector('dialog')).toBeNull();
});
