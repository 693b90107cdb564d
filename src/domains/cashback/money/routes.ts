/*
 * Registers the money screens with the navigation by joining each name in `MoneyRoutes` to a
 * component. Entries with a `link` also have an address, whose `:` segments supply the parameters
 * of the same name. Most screens go on the stack of the Cashback tab; the results of debit card
 * payments and of automatic top-ups are modals instead and name no stack.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { MoneyRoutes } from './routeNames';
import { TopUpOpenBanking } from './bank/TopUpOpenBanking';
import { TopUpOpenBankingError } from './bank/TopUpOpenBankingError';
import { TopUpOpenBankingSuccess } from './bank/TopUpOpenBankingSuccess';
import { WithdrawFunds } from './withdraw/WithdrawFunds';
import { WithdrawalNotice } from './withdraw/WithdrawalNotice';
import { ConfirmWithdrawFunds } from './withdraw/ConfirmWithdrawFunds';
import { WithdrawFundsError } from './withdraw/WithdrawFundsError';
import { WithdrawFundsSuccess } from './withdraw/WithdrawFundsSuccess';
import { AutoTopUpAdd } from './auto-top-up/AutoTopUpAdd';
import { AutoTopUpAddSuccess } from './auto-top-up/AutoTopUpAddSuccess';
import { AutoTopUpError } from './auto-top-up/AutoTopUpError';
import { AutoTopUpList } from './auto-top-up/AutoTopUpList';
import { AutoTopUpMonthly, AutoTopUpWeekly, BelowBalanceTopUp } from './auto-top-up/AutoTopUpScreen';
import { LowBalanceTopUpView, ScheduledTopUpView } from './auto-top-up/TopUpView';
import { TopUpDebitCard } from './top-up/TopUpDebitCard';
import { TopUpDebitCardError } from './top-up/TopUpDebitCardError';
import { TopUpDebitCardSuccess } from './top-up/TopUpDebitCardSuccess';
import { TopUpMethod } from './top-up/TopUpMethod';
import { TopUpWallet } from './top-up/TopUpWallet';

/**
 * A new screen needs its name and parameter types in `routeNames.ts` as well as an entry here.
 */
export const moneyRoutes: RouteEntry[] = [
  {
    name: MoneyRoutes.TopUpWallet,
    // The function delays reading the import until the component is asked for, so the table can be
    // built even if a screen's module is still loading.
    getComponent: () => TopUpWallet,
    link: 'wallet/:walletId/topup',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.TopUpMethod,
    // Has no link, as the screen needs an amount from the step before.
    getComponent: () => TopUpMethod,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.TopUpOpenBanking,
    // The bank's link leads here. `amount` and `result` are not part of the path, so they are
    // listed separately. They arrive as strings, and `useTopUpOpenBanking` relies on that: an
    // amount of 2500 may start a payment, while '2500' may only report one.
    getComponent: () => TopUpOpenBanking,
    link: 'wallet/:walletId/topup/open-banking',
    linkParams: ['amount', 'result'],
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.TopUpOpenBankingError,
    getComponent: () => TopUpOpenBankingError,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.TopUpOpenBankingSuccess,
    getComponent: () => TopUpOpenBankingSuccess,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.TopUpDebitCard,
    getComponent: () => TopUpDebitCard,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.TopUpDebitCardSuccess,
    // A modal, unlike the success screen of a bank transfer, which stays on the tab's stack.
    getComponent: () => TopUpDebitCardSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: MoneyRoutes.TopUpDebitCardError,
    getComponent: () => TopUpDebitCardError,
    options: { presentation: 'modal' },
  },
  {
    name: MoneyRoutes.WithdrawFunds,
    getComponent: () => WithdrawFunds,
    link: 'wallet/:walletId/withdraw-funds',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.WithdrawalNotice,
    getComponent: () => WithdrawalNotice,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.ConfirmWithdrawFunds,
    // Takes a list of refunds as a parameter, which a link could not easily carry. Of the
    // withdrawal screens only the first has an address.
    getComponent: () => ConfirmWithdrawFunds,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.WithdrawFundsError,
    getComponent: () => WithdrawFundsError,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.WithdrawFundsSuccess,
    getComponent: () => WithdrawFundsSuccess,
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.AutoTopUp,
    // The route is called `AutoTopUp`, but its component is `AutoTopUpList`.
    getComponent: () => AutoTopUpList,
    link: 'wallet/:walletId/auto-top-up',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.AutoTopUpAdd,
    getComponent: () => AutoTopUpAdd,
    link: 'wallet/:walletId/auto-top-up/add',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.AutoTopUpWeekly,
    // The weekly, monthly and low-balance screens come from one module, yet each has its own route
    // and link.
    getComponent: () => AutoTopUpWeekly,
    link: 'wallet/:walletId/auto-top-up/weekly',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.AutoTopUpMonthly,
    getComponent: () => AutoTopUpMonthly,
    link: 'wallet/:walletId/auto-top-up/monthly',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.BelowBalanceTopUp,
    // This address is also the start of the one for `LowBalanceTopUpView`, which differs only by
    // the id at its end.
    getComponent: () => BelowBalanceTopUp,
    link: 'wallet/:walletId/auto-top-up/low-balance',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.ScheduledTopUpView,
    // The segment must be spelled like the parameter `scheduledTopUpId` in `MoneyRoutes`, or the
    // screen would open without its id.
    getComponent: () => ScheduledTopUpView,
    link: 'wallet/:walletId/auto-top-up/scheduled/:scheduledTopUpId',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.LowBalanceTopUpView,
    getComponent: () => LowBalanceTopUpView,
    link: 'wallet/:walletId/auto-top-up/low-balance/:lowBalanceTopUpId',
    stack: TabRoutes.Cashback,
  },
  {
    name: MoneyRoutes.AutoTopUpAddSuccess,
    getComponent: () => AutoTopUpAddSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: MoneyRoutes.AutoTopUpError,
    // Receives only a `type`, so the screen can't learn from its parameters which wallet was
    // concerned.
    getComponent: () => AutoTopUpError,
    options: { presentation: 'modal' },
  },
];
