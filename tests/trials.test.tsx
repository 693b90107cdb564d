import { readdirSync, readFileSync } from 'node:fs';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { askForConsent } from '@sandbox/cashback/cards/data';
import { cardAccount } from '@sandbox/cashback/data';
import { charge } from '@sandbox/cashback/payments';
import { policies } from '@sandbox/insurance/data';
import { testApp } from '@tests/support/app';
import { settings } from '@/app/settings';
import { logout } from '@/auth/session/logout';
import { display } from './support/whatHappened';

const app = testApp();
const { sandbox } = app;

type Trial = {
  route: string;
  /** What the screen says once everything is there. */
  shows: string | RegExp;
  customer?: string;
  params?: () => Record<string, unknown>;
  /** It is the first screen, so that the fault is there before the app. */
  isFirst?: true;
};

const boiler = () => {
  const hana = sandbox.world.customers.find(({ firstName }) => firstName === 'Hana')!;
  return policies(sandbox.world, hana).find(({ product }) => product === 'BOILER')!.id;
};

const wallet = () => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;

const aCard = () => ({ walletId: wallet().id, cardId: wallet().cards[0]!.id });
const aPin = /^\d{4}$/;

/** The token of a payment that waits for its approval. */
function payOnline() {
  const [alex] = sandbox.world.customers;
  cardAccount(sandbox.world, alex!).isEnrolled = true;
  const cardNumber = wallet().cards[0]!.number;
  const payment = charge(sandbox.world, {
    cardNumber,
    amount: 900,
    merchant: 'Marlow Books',
    usage: 'ONLINE',
  });
  return payment.result === 'waiting' ? payment.challenge.token : '';
}

/** Every screen that asks the servers for something. A new one belongs here from its first day. */
const trials: Trial[] = [
  { route: 'Dashboard', shows: 'Submit a reading', isFirst: true },
  { route: 'ReferAFriend', shows: 'Share your link' },
  { route: 'ServicesList', shows: 'Energy' },
  { route: 'List', shows: /^Your \w+ bill is due$/ },
  { route: 'BillPaymentForm', shows: '****0428' },
  { route: 'DashboardOutstandingBalance', shows: /^Outstanding balance/ },
  { route: 'AccountSettings', shows: /alex\.morgan/ },
  { route: 'MeterReadingReminders', shows: /reminder/i },
  { route: 'BillingPreferences', shows: 'Paperless bills' },
  { route: 'SubmitAReading', shows: 'View meter reading history' },
  { route: 'BroadbandServices', shows: 'Your broadband services' },
  { route: 'BroadbandServices', shows: 'Order confirmed', customer: 'Mei' },
  { route: 'HomePhoneServices', shows: 'Your home phone services' },
  { route: 'Contact', shows: 'Call' },
  { route: 'InsuranceServices', shows: 'View policy details', customer: 'Hana' },
  { route: 'InsuranceServices', shows: 'Get a quote', customer: 'Omar' },
  { route: 'HomeInsurancePolicyList', shows: /Station Road/, customer: 'Hana' },
  { route: 'BoilerInsurancePolicyList', shows: 'Get a quote', customer: 'Omar' },
  {
    route: 'BoilerInsurancePolicyDetails',
    shows: 'Make a claim',
    customer: 'Hana',
    params: () => ({ policyId: boiler() }),
  },
  { route: 'HelpAndSupport', shows: 'When will my bill be ready?' },
  { route: 'SupportCallUs', shows: 'Pre-payment Emergency', params: () => ({}) },
  {
    route: 'SupportFAQCategory',
    shows: 'Smart meters',
    params: () => ({ faqCategoryID: 'energy', faqCategoryName: 'Energy' }),
  },
  { route: 'CashbackDashboard', shows: '£32.10', customer: 'Grace' },
  { route: 'CashbackWalletDetails', shows: /cashback earned$/, params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackTransaction',
    shows: 'Cardholder',
    params: () => ({ walletId: wallet().id, transactionId: wallet().transactions[5]!.id }),
  },
  {
    route: 'CashbackTransaction',
    shows: 'Payment method',
    params: () => ({
      walletId: wallet().id,
      transactionId: wallet().transactions.find(({ type }) => type === 'LOAD')!.id,
      type: 'LOAD',
    }),
  },
  { route: 'CashbackSettings', shows: 'Auto top-ups', params: () => ({ walletId: wallet().id }) },
  { route: 'CashbackBalance', shows: 'Full Due Diligence (FDD)' },
  { route: 'CashbackSignup', shows: 'Next', customer: 'Ben' },
  { route: 'CashbackIDVerification', shows: 'Get started', customer: 'Ivy' },
  {
    route: 'CashbackViewCardholderDetails',
    shows: 'Noor Doyle',
    customer: 'Jack',
    params: () => ({ walletId: 'w-1015', cardId: 'w-1015-card-2' }),
  },
  {
    route: 'EditCardholderEmail',
    shows: 'Enter account password',
    customer: 'Jack',
    params: () => ({ walletId: 'w-1015', cardId: 'w-1015-card-2' }),
  },
  {
    route: 'EditCardholderMobile',
    shows: 'Enter account password',
    customer: 'Jack',
    params: () => ({ walletId: 'w-1015', cardId: 'w-1015-card-2' }),
  },
  {
    route: 'SupportArticle',
    shows: 'Was this article helpful?',
    params: () => ({ articleId: '5NUqieVlqXHMzFOlStmmRu' }),
  },
  { route: 'CashbackInsights', shows: 'Hillside Garden Centre', params: () => ({ walletId: wallet().id }) },
  { route: 'CashbackMagic', shows: 'Alex M. in Bristol', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackMagicModal',
    shows: 'Congratulations!',
    params: () => ({
      walletId: wallet().id,
      transactionId: wallet().transactions.find(({ cashbackType }) => cashbackType === 'MAGIC')!.id,
    }),
  },
  { route: 'CashbackWalletCards', shows: 'Block card', params: () => ({ walletId: wallet().id }) },
  { route: 'CashbackViewCardDetails', shows: 'View card number', params: () => aCard() },
  { route: 'CashbackViewPin', shows: aPin, params: () => aCard() },
  { route: 'CashbackActivation', shows: 'Select card for activation', customer: 'Omar', params: () => ({}) },
  {
    route: 'CashbackAuthorisePayment',
    shows: 'Approve payment',
    params: () => ({ walletId: wallet().id, challengeToken: payOnline() }),
  },
  {
    route: 'CashbackMagstripeEnable',
    shows: 'Enable now',
    params: () => ({ walletId: wallet().id, transactionId: wallet().transactions[0]!.id }),
  },
  {
    route: 'CashbackOrderPhysicalCard',
    shows: 'Switch to physical card',
    customer: 'Grace',
    params: () => ({ walletId: 'w-2005', cardId: 'w-2005-card' }),
  },
  { route: 'CashbackOpenBankingConsents', shows: 'Pocket Ledger', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackOpenBankingRevokeConsent',
    shows: 'Revoke access',
    params: () => ({ walletId: wallet().id, id: 'consent-1' }),
  },
  {
    route: 'CashbackOpenBankingAcceptConsent',
    shows: 'Consent',
    params: () => ({
      walletId: wallet().id,
      sessionId: askForConsent(sandbox.world, sandbox.world.customers[0]!, 'Penny Planner').id,
    }),
  },
  { route: 'CashbackRetailers', shows: 'Alcotte Bedding', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackRetailerDetail',
    shows: 'Exclusions',
    params: () => ({ walletId: wallet().id, retailerId: 'rp-marlow-books' }),
  },
  { route: 'CashbackTopUpWallet', shows: 'Amount', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackTopUpDebitCard',
    shows: /0428$/,
    params: () => ({ walletId: wallet().id, amount: 2500 }),
  },
  { route: 'CashbackAutoTopUp', shows: '£25.00 every Friday', params: () => ({ walletId: wallet().id }) },
  { route: 'CashbackBelowBalanceTopUp', shows: /0428$/, params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackScheduledTopUpView',
    shows: 'Friday',
    params: () => ({ walletId: wallet().id, scheduledTopUpId: 'auto-1' }),
  },
  {
    route: 'CashbackLowBalanceTopUpView',
    shows: 'When balance falls below',
    params: () => ({ walletId: wallet().id, lowBalanceTopUpId: 'auto-2' }),
  },
  { route: 'CashbackWithdrawFunds', shows: 'Amount', params: () => ({ walletId: wallet().id }) },
];

/** The ways of failing that every run tries. `TRIALS=all` adds those that the client makes the same of. */
const kinds =
  process.env.TRIALS === 'all' ? ['error', 'never', 'status', 'drop', 'garbage'] : ['error', 'never'];

const queries = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.graphql'))
  .flatMap((file) =>
    [...readFileSync(`src/${file}`, 'utf8').matchAll(/^query (\w+)/gm)].map(([, name]) => name!),
  );
const tried = new Set<string>();
const RETRY = /^(Try again|Retry)$/;

/** What stands between the title and the tabs. */
const body = () => display().filter((text) => !/^ {2}(Home|Services|Cashback|Support|More)$/.test(text));

const visit = async ({ route, customer, params, isFirst }: Trial, prepare: () => void) => {
  if (isFirst) prepare();
  await app.open({ customer });
  if (isFirst) return;
  sandbox.log.clear();
  prepare();
  await app.go(route, params?.());
};

async function leave() {
  await act(logout);
  cleanup();
  sandbox.faults.clear();
}

/** Everything is there once the fault is gone: by itself, by the screen's own button, or by coming again. */
async function recover({ route, shows, params }: Trial) {
  sandbox.faults.clear();
  const isThere = () => screen.queryAllByText(shows).length > 0;
  // A request that nobody answers takes its time to fail, so that its button may come late.
  const tryAgain = async () => {
    for (let waited = 0; waited < 3000 && !isThere(); waited += 250) {
      for (const button of screen.queryAllByText(RETRY)) await act(async () => fireEvent.click(button));
      await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
    }
  };
  await tryAgain();
  if (!isThere()) {
    await app.go('AppSettings');
    await app.go(route, params?.());
    await tryAgain();
  }
  expect(screen.queryAllByText(shows).length).toBeGreaterThan(0);
}

beforeEach(() => void jest.replaceProperty(settings, 'requestLimit', 300));

test.each(trials)(
  '$route holds whatever fails ($shows)',
  async (trial) => {
    await visit(trial, () => {});
    await waitFor(() => expect(screen.queryAllByText(trial.shows).length).toBeGreaterThan(0));
    const asked = new Set(sandbox.log.list().flatMap(({ name }) => (queries.includes(name) ? name : [])));
    await leave();
    for (const operation of asked) {
      if (elsewhere.has(operation)) continue;
      tried.add(operation);
      for (const kind of kinds) {
        await visit(trial, () => sandbox.faults.add({ operation, kind }));
        const state = { operation, kind, isBroken: false, isBlank: false };
        await waitFor(() => {
          state.isBroken = screen.queryByTestId('error-screen') !== null;
          state.isBlank = body().length < 4;
          expect(state).toEqual({ operation, kind, isBroken: false, isBlank: false });
        });
        await recover(trial);
        await leave();
      }
    }
  },
  300_000,
);

/** What is asked for before there is a screen, by steps with tests of their own, or by what is still to come. */
const elsewhere = new Set([
  ...['GetAccountDetails', 'WhoAmI', 'GetFirstCustomerTracking'],
  ...['GetBillPdfUrl', 'GetDirectDebitDetails', 'ValidateDirectDebit', 'MakePayment', 'MakePaymentAndStore'],
  ...['EnergyMrMeterReadHistory', 'TopUpOneOff', 'GetCbcGetOnfidoSdkToken'],
  ...['GetCbcShouldVerifyPaymentMethod', 'CashbackWithdrawFundsComputeRefund', 'ListFinancePaymentMethods'],
  ...['GetSecurePan', 'GetSecureCvv2', 'GetCbcCardSettings'],
  ...['GetCashbackPaymentMethods', 'GetCbcAccountForCashbackCardPushNotifications'],
  ...['CbcCardByIssuerTokenIdForDigitalProvider', 'GetCbcWalletsForDigitalProvider'],
]);

test('every query belongs to a screen that is tried', () => {
  expect(queries.filter((name) => !tried.has(name) && !elsewhere.has(name))).toEqual([]);
});
