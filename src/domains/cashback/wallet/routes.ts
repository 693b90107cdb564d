import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { CashbackRoutes } from '../routeNames';

export const walletRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.Dashboard,
    getComponent: () => NotBuiltScreen,
    link: 'wallets',
    stack: TabRoutes.Cashback,
    options: { animation: 'none' },
  },
  {
    name: CashbackRoutes.ActivationNFC,
    getComponent: () => NotBuiltScreen,
    link: 'card/:cardId/card-tap/activation-token/:activationToken',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.WalletDetails,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId',
    stack: TabRoutes.Cashback,
    options: { animation: 'none' },
  },
  {
    name: CashbackRoutes.Transaction,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/transaction/:transactionId',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Settings,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/settings',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Legal,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/settings/legal',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Balance,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletid/settings/limits',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ComingSoon,
    getComponent: () => NotBuiltScreen,
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.TransactionError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.PushNotificationsPermissionRequest,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal', gestureEnabled: false },
  },
  {
    name: CashbackRoutes.PushNotificationsPermissionRequestError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
];
