/*
 * Visits screens in the test app and checks what a later visit shows or requests. In the first
 * test, each row prepares the sandbox's data, opens a screen, leaves it, changes the data and
 * returns, so that a new text has to appear. The second test reads the sandbox's request log to
 * find queries that were sent twice when the tabs were opened after a login. Both work on the one
 * `app` and its `sandbox`.
 */
import { screen, waitFor } from '@testing-library/react';
import { cardAccount, newCard } from '@sandbox/cashback/data';
import { charge } from '@sandbox/cashback/payments';
import type { Customer } from '@sandbox/customers';
import { contactData } from '@sandbox/identity/contact';
import { policies } from '@sandbox/insurance/data';
import { storedCards } from '@sandbox/payments/data';
import { customerServices } from '@sandbox/services/data';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';
import { phone } from '@/core/platform/phone-panel/phone';

const app = testApp();
const { sandbox } = app;

const walletOf = (customer: Customer) => cardAccount(sandbox.world, customer).wallets[0]!;

type Visit = {
  params?: Record<string, unknown>;
  /**
   * A text of the first visit. `after` must be absent then, and appear once `happen` has run.
   */
  before: string;
  /** Runs while the customer is on another screen. */
  happen: () => void;
  after: string;
};

test.each<[route: string, firstName: string, (customer: Customer) => Visit]>([
  [
    'Dashboard',
    'Leo',
    (leo) => ({
      before: 'Get a quote',
      happen: () =>
        customerServices(sandbox.world, leo).services.push({
          id: 'new',
          name: 'HOME_INSURANCE',
          status: 'IN_PROGRESS',
        }),
      after: 'Track your order',
    }),
  ],
  [
    'ServicesList',
    'Hana',
    (hana) => ({
      before: 'Order in progress',
      happen: () => {
        const { services } = customerServices(sandbox.world, hana);
        // Hana's data needs a service with this name: for a missing one `findIndex` gives -1, and
        // `splice` would remove the last service instead.
        services.splice(
          services.findIndex(({ name }) => name === 'HOME_INSURANCE'),
          1,
        );
      },
      after: 'New Offers',
    }),
  ],
  [
    'BoilerInsurancePolicyDetails',
    'Alex',
    (alex) => {
      const [policy] = policies(sandbox.world, alex);
      policy!.documents[0]!.key = '';
      return {
        params: { policyId: policy!.id },
        before: 'Policy Booklet',
        happen: () => policy!.documents.push({ id: 'new', name: 'Certificate', key: 'new' }),
        after: 'Certificate',
      };
    },
  ],
  [
    'BillPaymentForm',
    'Alex',
    (alex) => ({
      before: '****0428',
      happen: () => {
        const [card] = storedCards(sandbox.world, alex);
        // Copies the first card, so the new one differs only in its id and its digits.
        storedCards(sandbox.world, alex).push({ ...card!, id: 'new', lastFourDigits: '5150' });
      },
      after: '****5150',
    }),
  ],
  [
    'CashbackMagstripeEnable',
    'Alex',
    (alex) => {
      const { id: walletId, cards, transactions } = walletOf(alex);
      const card = { cardNumber: cards[0]!.number, usage: 'MAGNETIC_STRIPE' } as const;
      charge(sandbox.world, { ...card, amount: 1234, merchant: 'Marlow Books' });
      // Takes the new payment off the front of the list before the app opens. Its id is known from
      // here on, but the first visit can't find it. `happen` puts the same object back into the
      // same array.
      const refused = transactions.shift()!;
      return {
        params: { walletId, transactionId: refused.id },
        before: "We can't find this payment",
        happen: () => transactions.unshift(refused),
        after: 'Enable now',
      };
    },
  ],
  [
    'CashbackActivation',
    'Alex',
    (alex) => ({
      before: 'All of your cards have been activated.',
      happen: () => {
        const { cards } = walletOf(alex);
        const holder = cards[0]!.holderDetails;
        // The holder is that of the first card, so the new card belongs to the same person.
        cards.push(newCard({ id: 'new', holder, isMainCardHolder: true, now: sandbox.world.now() }));
      },
      after: 'Select card for activation',
    }),
  ],
  [
    'CashbackBalance',
    'Ivy',
    (ivy) => ({
      before: 'Simple Due Diligence (SDD)',
      happen: () => {
        cardAccount(sandbox.world, ivy).identity.kycStatus = 'CDD';
      },
      after: 'Full Due Diligence (FDD)',
    }),
  ],
  [
    'AccountSettings',
    'Alex',
    (alex) => ({
      before: contactData(sandbox.world, alex).address,
      happen: () => {
        // `before` was read when the row was prepared, so it keeps the old address after this
        // assignment.
        contactData(sandbox.world, alex).address = '7 Quay Street, Larkford, LK1 4QV';
      },
      after: '7 Quay Street, Larkford, LK1 4QV',
    }),
  ],
])('the screen %s shows changed data at the next visit', async (route, firstName, prepare) => {
  const customer = sandbox.world.customers.find((one) => one.firstName === firstName)!;
  // Runs before the app opens, so the first visit already sees what the row prepares. Only
  // `happen` waits.
  const { params, before, happen, after } = prepare(customer);
  await app.open({
    customer: firstName,
    flags: { service_dashboard_and_home_page: true, feedback_modal_dashboard: false },
  });
  await app.go(route, params);
  await screen.findByText(before);
  // Without this check, a text that was there from the start would pass as changed data.
  expect(screen.queryByText(after)).toBeNull();
  await app.goBack();
  await app.go('HelpAndSupport');
  happen();
  await app.go(route, params);
  await screen.findByText(after);
});

test.each([
  [0, []],
  // The data may have changed meanwhile.
  [2, ['InsurancePolicyCount', 'FixedLineGetMyServices']],
])(
  '%d minutes after a login, the first visits to the tabs repeat the queries %j',
  async (minutes, repeated) => {
    const queries = () => sandbox.log.list().filter(({ path }) => path.startsWith('/graphql'));
    // The tiles of Home wait for the flags, and open after their data has arrived.
    const letGo = sandbox.faults.hold('/flags');
    // Not awaited yet, since the flags are still held back. The wait below needs the dashboard's
    // answer to arrive first.
    const opening = app.open({ flags: { service_dashboard_and_home_page: true } });
    await waitFor(() =>
      expect(queries()).toContainEqual(
        expect.objectContaining({ name: 'GetDashboardServices', status: 200 }),
      ),
    );
    letGo();
    await opening;
    await settled();
    phone.set({ skippedMinutes: minutes });
    for (const tab of ['Services', 'Cashback', 'Support', 'More']) {
      await app.press(`navigation-tab-${tab}`);
      await settled();
    }
    const sent = queries().map(({ name, body }) => JSON.stringify([name, body]));
    // A query counts as repeated if an equal one came before it: for A, B, A, the last has place 2
    // but is first found at 0. The body is part of the comparison, so the same query with other
    // variables is no repeat.
    const again = queries().filter((_, place) => sent.indexOf(sent[place]!) < place);
    // Sorted on both sides, since the order of the requests doesn't matter.
    expect(again.map(({ name }) => name).toSorted()).toEqual(repeated.toSorted());
  },
);
