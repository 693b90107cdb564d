/*
 * Lists the screens of the wallet area, each with a text that appears once its data is there, for
 * tryScreens to test with broken queries, a wrong clock and gaps in the responses.
 */
import { wallet, tryScreens } from './tryScreens';

// A cashback query outside the money, cards, phone-wallets and rewards paths must be sent by one
// of these trials or be in `elsewhere`, or the last test fails.
tryScreens('wallet', [
  { route: 'CashbackDashboard', shows: '£32.10', customer: 'Grace' },
  {
    route: 'CashbackWalletDetails',
    shows: /cashback earned$/,
    // A function, so that each visit reads the id from the current world, after `textsAt` has
    // reset it.
    params: () => ({ walletId: wallet().id }),
    instead: { 'wallet.monthlyCashback': /£0.00/ },
  },
  {
    route: 'CashbackTransaction',
    shows: 'Cardholder',
    params: () => ({ walletId: wallet().id, transactionId: wallet().transactions[5]!.id }),
  },
  {
    route: 'CashbackTransaction',
    shows: 'Payment method',
    // Takes the first LOAD transaction, and throws if the wallet has none.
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
    // The ids are fixed because `wallet()` reads the world's first customer, whoever the trial's
    // customer is.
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
]);
