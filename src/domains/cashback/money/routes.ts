import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { CashbackRoutes } from '../routeNames';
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

export const moneyRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.TopUpWallet,
    getComponent: () => TopUpWallet,
    link: 'wallet/:walletId/topup',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpMethod,
    getComponent: () => TopUpMethod,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpOpenBanking,
    getComponent: () => TopUpOpenBanking,
    link: 'wallet/:walletId/topup/open-banking',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpOpenBankingError,
    getComponent: () => TopUpOpenBankingError,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpOpenBankingSuccess,
    getComponent: () => TopUpOpenBankingSuccess,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpDebitCard,
    getComponent: () => TopUpDebitCard,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TopUpDebitCardSuccess,
    getComponent: () => TopUpDebitCardSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.TopUpDebitCardError,
    getComponent: () => TopUpDebitCardError,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.WithdrawFunds,
    getComponent: () => WithdrawFunds,
    link: 'wallet/:walletId/withdraw-funds',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WithdrawalNotice,
    getComponent: () => WithdrawalNotice,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ConfirmWithdrawFunds,
    getComponent: () => ConfirmWithdrawFunds,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WithdrawFundsError,
    getComponent: () => WithdrawFundsError,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WithdrawFundsSuccess,
    getComponent: () => WithdrawFundsSuccess,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUp,
    getComponent: () => AutoTopUpList,
    link: 'wallet/:walletId/auto-top-up',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUpAdd,
    getComponent: () => AutoTopUpAdd,
    link: 'wallet/:walletId/auto-top-up/add',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUpWeekly,
    getComponent: () => AutoTopUpWeekly,
    link: 'wallet/:walletId/auto-top-up/weekly',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUpMonthly,
    getComponent: () => AutoTopUpMonthly,
    link: 'wallet/:walletId/auto-top-up/monthly',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.BelowBalanceTopUp,
    getComponent: () => BelowBalanceTopUp,
    link: 'wallet/:walletId/auto-top-up/low-balance',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ScheduledTopUpView,
    getComponent: () => ScheduledTopUpView,
    link: 'wallet/:walletId/auto-top-up/scheduled/:scheduledTopUpId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.LowBalanceTopUpView,
    getComponent: () => LowBalanceTopUpView,
    link: 'wallet/:walletId/auto-top-up/low-balance/:lowBalanceTopUpId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AutoTopUpAddSuccess,
    getComponent: () => AutoTopUpAddSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AutoTopUpError,
    getComponent: () => AutoTopUpError,
    options: { presentation: 'modal' },
  },
];
