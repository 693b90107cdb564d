/*
 * Opens the wallet's top-up and withdrawal pages through tryScreens, each with the ids its route
 * needs and a text that proves it has loaded.
 */
import { wallet, tryScreens } from './tryScreens';

tryScreens('money', [
  { route: 'CashbackTopUpWallet', shows: 'Amount', params: () => ({ walletId: wallet().id }) },
  {
    route: 'CashbackTopUpDebitCard',
    shows: /0428$/,
    // A function, so the wallet's id is read when it is called and not while the table is built.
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
]);
