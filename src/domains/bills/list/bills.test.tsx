/*
 * Drives the whole app against a sandbox of customers and checks what the bills screen shows for
 * their balance, payment method, clock and failing requests. A test changes the sandbox's records
 * first, then opens the screen through `openBills`, since the answers are built from those
 * records. Expected texts come from the rules in `useGetBillDueMessageData`, `useBills` and
 * `billRules`. Faults and held answers let some tests look at the screen between a request and its
 * answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { billing } from '@sandbox/bills/data';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { SupportRoutes } from '@/domains/support/routeNames';
import { getMonthString, getNextMonthString } from '@/components/formatters';
import { BillsRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

/**
 * Gives the customer's live record, not a copy: tests assign to it and the screen shows the
 * change. An unknown first name would leave `undefined`, which the `!` hides from the type check.
 */
const billingOf = (name: string) =>
  billing(
    sandbox.world,
    sandbox.world.customers.find(({ firstName }) => firstName === name)!,
  );

/**
 * Changes to the customer's data belong before this call, or the first answers will not have them.
 */
async function openBills(customer: string) {
  await app.open({ customer });
  await app.go(BillsRoutes.Bills);
}

/** Presses the first element with a text. */
const pressText = async (text: string) => {
  // `findAllByText` waits for the text and accepts several matches, where `findByText` would throw
  // on the second.
  const [element] = await screen.findAllByText(text);
  // `act` lets React finish the updates the press causes before the test goes on.
  await act(async () => fireEvent.click(element!));
};

const MORE = 'More information about your bill';
const PAY = 'Pay your bill';
/**
 * A pattern, because the phone number after it comes from the build settings.
 */
const CALL = /^Call /;

// The columns are customer, balance, state, message and buttons; an undefined balance keeps the
// one in the sandbox. A bill is "due" only if the customer owes money. With -500 and no Direct
// Debit, the zero and Direct Debit branches are passed over and the call button alone remains.
test.each([
  ['Sam', undefined, 'due', 'Your Direct Debit is all set up ready for this bill.', [MORE]],
  ['Grace', undefined, 'ready', /^The total amount will be credited to your account by Direct Debit/, [MORE]],
  ['Priya', undefined, 'due', /^It only takes a moment to pay/, [MORE, PAY]],
  ['Priya', 0, 'ready', 'There is nothing to pay on this bill.', [MORE]],
  ['Priya', -500, 'ready', 'Use the number below to tell us how to pay you.', [CALL]],
  ['Edith', undefined, 'due', /remaining balance by the due date/, ['Get payment help and advice', PAY]],
])('%s with a balance of %s has a bill that is %s', async (name, balance, state, message, ways) => {
  // Compared with `undefined` because 0 is a case of its own and would fail a plain truth test.
  if (balance !== undefined) billingOf(name).balancePence = balance;
  await openBills(name);
  await screen.findByText(message);
  screen.getByText(`Your ${getMonthString()} bill is ${state}`);
  const offered = screen.getByTestId('bill-due-message').querySelectorAll('[role=button]');
  // The count catches a button too many, which looking up the expected texts would miss.
  expect(offered).toHaveLength(ways.length);
  for (const way of ways) screen.getByText(way);
});

// Neither row has a Direct Debit on either side, so a difference between the two methods alone
// must not bring up the notice.
test.each([
  ['UNSPECIFIED', 'CASH'],
  [undefined, undefined],
])(
  'a bill by %s is the customer’s to pay, who now pays by %s',
  async (billedPaymentMethod, paymentMethod) => {
    // `Object.assign` copies undefined values too, so the second row really clears both methods.
    Object.assign(billingOf('Priya'), { billedPaymentMethod, paymentMethod });
    await openBills('Priya');
    await screen.findByText(PAY);
    // Checked after the pay button has appeared; on a screen still loading, the absence would
    // prove nothing.
    expect(screen.queryByTestId('bill-due-notification')).toBeNull();
  },
);

test('the payment form opens with the balance, after an analytics event', async () => {
  await openBills('Edith');
  const { balancePence } = billingOf('Edith');
  await pressText(PAY);
  expect(RootNavigation.getCurrentRoute()).toMatchObject({
    name: BillsRoutes.PaymentForm,
    params: { amountInPence: balancePence, navigateToHomeOnSuccess: true },
  });
  const [started] = await app.events('bill_payment_started');
  expect(started!.data).toEqual({ due_balance: balancePence });
});

// The texts are functions, so the next month's name is worked out when the test runs and not when
// the table is built.
test.each([
  [
    'CASH',
    'DIRECT_DEBIT',
    2050,
    () => `${getNextMonthString()}'s bill will be paid by Direct Debit, please pay`,
  ],
  ['CASH', 'DIRECT_DEBIT', 0, () => `${getNextMonthString()}'s bill will be paid by Direct Debit.`],
  ['DIRECT_DEBIT', 'CASH', 2050, () => `been cancelled, we won’t take payment in ${getNextMonthString()}.`],
] as const)(
  'after a bill by %s and a change to %s, with %s pence due, a notice explains the next payment',
  async (...given) => {
    const [billedPaymentMethod, paymentMethod, balancePence, text] = given;
    Object.assign(billingOf('Ruth'), { billedPaymentMethod, paymentMethod, balancePence });
    await openBills('Ruth');
    // `textContent` joins the text of nested elements, and `toContain` allows for words around the
    // expected part.
    expect((await screen.findByTestId('bill-due-notification')).textContent).toContain(text());
  },
);

// For a customer without bills, `useBills` takes a missing balance as 0 only once the balance
// answer is there. If `GetDueBalance` fails, the balance stays undefined, so the first-bill
// message must not show.
test.each([
  ['GetBillList', 'Tom', "Your first bill isn't ready yet"],
  ['WhoAmI', 'Sam', 'Your Direct Debit is all set up ready for this bill.'],
  ['GetDueBalance', 'Tom', "Your first bill isn't ready yet"],
  ['GetBilledPaymentMethod', 'Sam', 'Your Direct Debit is all set up ready for this bill.'],
  ['GetDashboardServices', 'Sam', 'Your Direct Debit is all set up ready for this bill.'],
])(
  'if %s fails, the screen shows an error and no guesses, and a retry works',
  async (operation, name, text) => {
    sandbox.faults.add({ operation, kind: 'error' });
    await app.open({ customer: name });
    await app.go(BillsRoutes.Bills);
    await screen.findByText('Sorry, something went wrong');
    for (const guess of ["Your first bill isn't ready yet", PAY, text]) {
      expect(screen.queryByText(guess)).toBeNull();
    }
    // The fault has no `times`, so it must be cleared before the retry, which would fail as well.
    sandbox.faults.clear();
    await pressText('Try again');
    await screen.findByText(text);
  },
);

test('the bills stay in their place while their header is tried again', async () => {
  // `times: 1` spends the fault on the first request and lets the retry succeed.
  sandbox.faults.add({ operation: 'GetBilledPaymentMethod', kind: 'error', times: 1 });
  await openBills('Sam');
  await screen.findByText('Sorry, something went wrong');
  // The element itself is kept: if the list were mounted anew, a fresh row would take its place
  // and this one would no longer be connected.
  const row = screen.getByTestId('group-0-bills-list-element-0');
  // Keeps the retry's answer back, so the row can be checked while the header is still loading and
  // again afterwards.
  const letGo = sandbox.faults.hold('GetBilledPaymentMethod');
  await pressText('Try again');
  expect(row.isConnected).toBe(true);
  letGo();
  await screen.findByText('Your Direct Debit is all set up ready for this bill.');
  expect(row.isConnected).toBe(true);
});

test('the open bills are refreshed when the app returns to the front', async () => {
  await openBills('Priya');
  await screen.findByText(PAY);
  await act(async () => phone.set({ isAway: true }));
  // Changed while the app is away, so the new message can only come from a fresh request.
  billingOf('Priya').balancePence = 0;
  await act(async () => phone.set({ isAway: false }));
  await screen.findByText('There is nothing to pay on this bill.');
});

/** Sets the clocks of the phone and the servers. They go on running. */
function setClocks(moment: string) {
  // The real function is saved before the spy replaces it; calling `Date.now` inside the mock
  // would recurse without end.
  const { now } = Date;
  // A fixed offset keeps time moving: at 1000 ms with a moment of 5000 ms it is 4000, and 10 ms
  // later the mock gives 5010.
  const ahead = Date.parse(moment) - now();
  jest.spyOn(Date, 'now').mockImplementation(() => now() + ahead);
  sandbox.reset(moment);
}
// If the mock stayed, the next `setClocks` would save it as the real clock and it would call
// itself.
afterEach(() => jest.restoreAllMocks());

// UK summer time is an hour ahead of UTC: 22:00Z is still 23:00 on the 5th, while 23:00Z is
// midnight on the 6th. The placeholder needs a day above `LAST_DAY_OF_ISSUE`, so 5 gives no row
// and 6 gives one.
test.each([
  ['5th', [], '2027-07-05T22:00:00Z'],
  ['6th', ['July 2027Your bill will be ready soon'], '2027-07-05T23:00:00Z'],
])('on the %s the list has these rows for a late bill: %j', async (_, texts, now) => {
  setClocks(now);
  await openBills('Omar');
  await screen.findByText("July's bill is being prepared, we'll let you know once it's ready.");
  // `queryAll` gives an empty array for the 5th, where `getAll` would throw.
  const places = screen.queryAllByTestId('preparing-bill-list-item');
  expect(places.map(({ textContent }) => textContent)).toEqual(texts);
  for (const place of places) expect(place.getAttribute('role')).not.toBe('button');
});

test('the question when a late bill will be ready leads to an article', async () => {
  await openBills('Omar');
  await pressText('When will my bill be ready?');
  expect(app.route()).toBe(SupportRoutes.SupportArticle);
  const [clicked] = await app.events('billing_more_options_clicked');
  expect(clicked!.data).toMatchObject({
    category: 'WhenWillMyBillBeReady',
    latest_bill_month: expect.any(Number),
  });
});

test('a list of twenty years draws only the newest bills at first', async () => {
  await openBills('Edith');
  // Guards the premise: fewer than 100 rows drawn means something only if there are many more
  // bills.
  expect(billingOf('Edith').bills.length).toBeGreaterThan(230);
  await screen.findByTestId('group-0-bills-list-element-0');
  await waitFor(() => expect(screen.queryAllByTestId(/bills-list-element/).length).toBeGreaterThan(5));
  expect(screen.getAllByTestId(/bills-list-element/).length).toBeLessThan(100);
});
