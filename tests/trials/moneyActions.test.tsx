/*
 * Describes trials of top-ups, withdrawals and automatic top-ups as a table for tryActions. Each
 * row prepares a page, names or performs the press that sends, and counts the effect in the
 * sandbox's wallet or its list of automatic top-ups. Where one press isn't enough, the button is a
 * function that receives how many times to press, and passes that on to the step under trial.
 */
import { screen } from '@testing-library/react';
import { challengePage } from '@tests/support/challengePage';
import { cardAccount } from '@sandbox/cashback/data';
import { autoTopUps, cardTransactions } from '@sandbox/cashback/money/data';
import { MoneyRoutes } from '@/domains/cashback/money/routeNames';
import { app, press, sandbox, tryActions } from './tryActions';

const alex = () => sandbox.world.customers[0]!;
const wallet = () => cardAccount(sandbox.world, alex()).wallets[0]!;
const inWallet = () => ({ walletId: wallet().id });
/**
 * Counts movements later than the start of the sandbox's world, so the wallet's older history
 * doesn't add to the result.
 */
const movements = (type: string) => () =>
  wallet().transactions.filter((one) => one.type === type && one.at > sandbox.world.startedAt).length;
/**
 * Finds an automatic top-up by its place in the list, so the rows below rely on the first entry
 * being the one that openTopUp opens.
 */
const autoTopUp = (index: number) => autoTopUps(sandbox.world, alex())[index]!;

const openCards = () => app.go(MoneyRoutes.TopUpDebitCard, { ...inWallet(), amount: 2500 });
const chooseCard = (card: string) => async () => {
  await openCards();
  await app.press(`payment-method-${card}`);
};
/** Starts the payment's page, as the vendor's script does. */
const startPage = async (times = 1) => {
  // Does nothing when the card check isn't on the screen, so a button that led elsewhere doesn't
  // fail here.
  if (screen.queryByTestId('3DS2-page')) await (await challengePage()).tell('create-fingerprint', times);
};

const openForm = () => app.go(MoneyRoutes.BelowBalanceTopUp, inWallet());
const openTopUp = () => app.go(MoneyRoutes.ScheduledTopUpView, { ...inWallet(), scheduledTopUpId: 'auto-1' });
const openWithdrawal = () => app.go(MoneyRoutes.WithdrawFunds, inWallet());

tryActions(
  'money',
  [
    {
      operations: ['CbcTopUpWallet', 'CbcTopUpWalletWithNewPaymentMethod'],
      prepare: chooseCard('card-2'),
      // Both the press and the page's first message are repeated, because the request for the
      // top-up can follow from either of them.
      async button(times) {
        await press('payment-selection-submit', times);
        await startPage(times);
      },
      comeBack: openCards,
      done: movements('LOAD'),
      shows: 'Top up successful!',
      unknown: 'Top-up not confirmed',
    },
    {
      operations: ['CbcContinue3DsTransaction'],
      isLaterStep: true,
      async prepare() {
        await chooseCard('card-1')();
        await press('payment-selection-submit');
        await startPage();
        await screen.findByTestId('3DS2-page');
        // The bank's approval is recorded on the server before the page reports success, so the
        // request that continues the payment finds an approved transaction.
        for (const transaction of cardTransactions(sandbox.world).values()) transaction.state = 'approved';
      },
      async button(times) {
        // The page may have gone by the time the trial repeats its action, in which case there is
        // nothing left to tell it.
        if (screen.queryByTestId('3DS2-page')) await (await challengePage()).tell('succeeded', times);
      },
      comeBack: openCards,
      done: movements('LOAD'),
      shows: 'Top up successful!',
      unknown: 'Top-up not confirmed',
    },
    {
      operations: ['CashbackWithdrawFundsExecuteRefund'],
      async prepare() {
        await openWithdrawal();
        await app.type('withdrawFormInput', '60');
        await app.press('select-amount-submit');
        // The confirmation page repeats the typed amount, so finding it shows that the amount was
        // carried over before the money is requested.
        await screen.findByText('Withdraw £60.00');
      },
      button: 'CONFIRMATION_SUBMIT',
      comeBack: openWithdrawal,
      done: movements('UNLOAD'),
      shows: 'Withdrawal successful!',
      unknown: 'Withdrawal not confirmed',
    },
    {
      operations: ['CbcCreateLowBalanceTopup', 'CbcCreateScheduledTopup'],
      isForm: true,
      async prepare() {
        await openForm();
        await app.type('auto-top-up-low-balance-amount-input', '60.00');
        await app.press('payment-method-card-2');
      },
      button: 'auto-top-up-low-balance-submit',
      comeBack: openForm,
      // Two automatic top-ups exist at the start. After one is created the list has three entries,
      // and 3 - 2 gives 1.
      done: () => autoTopUps(sandbox.world, alex()).length - 2,
      shows: 'Auto top up saved!',
      unknown: /whether your auto top up was saved/,
    },
    {
      operations: [
        ...['CbcDisableScheduledTopup', 'CbcDisableLowBalanceTopup'],
        ...['CbcEnableScheduledTopup', 'CbcEnableLowBalanceTopup'],
      ],
      async prepare() {
        await openTopUp();
        await screen.findByText('Friday');
      },
      button: 'top-up-toggle_ON',
      comeBack: openTopUp,
      // The switch is on at first, so pausing is the effect that counts, although the row also
      // stands for the requests that enable.
      done: () => (autoTopUp(0).status === 'DISABLED' ? 1 : 0),
      shows: 'Friday',
      unknown: /whether your auto top up was paused/,
    },
    {
      operations: ['CbcCancelScheduledTopup', 'CbcCancelLowBalanceTopup'],
      async prepare() {
        await openTopUp();
        await screen.findByText('Friday');
      },
      // Only the confirmation is repeated. The first press merely opens the question, and a repeat
      // of it would say nothing about the request.
      async button(times) {
        await press('top-up-cancel');
        await press('Yes', times);
      },
      comeBack: openTopUp,
      done: () => (autoTopUp(0).status === 'CANCELLED' ? 1 : 0),
      shows: /^Auto top ups$|^This auto top up has been cancelled/,
      unknown: /whether your auto top up was cancelled/,
    },
  ],
  {
    CbcInitiatePayment: 'gives the bank’s checkout page, on which the customer pays',
    InitiateOpenBankingPayment: 'gives the bank’s checkout page, on which the customer pays',
    CbcVerifyPaymentMethod: 'a step of the automatic top-up’s creation',
    CbcVerifyNewPaymentMethod: 'a step of the automatic top-up’s creation',
    CbcCompleteFingerprint: 'a step of the top-up',
  },
);
