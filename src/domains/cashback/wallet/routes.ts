/*
 * Ties the wallet's route names to their components for the app's navigation. Entries may add a
 * link that opens the screen, the tab whose stack it belongs to, and presentation options. Since
 * the components are imported above, loading this list loads them all, even though `getComponent`
 * is a function.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { WalletRoutes } from './routeNames';
import { Balance } from './limits/Balance';
import { ComingSoon } from './settings/ComingSoon';
import { Dashboard } from './dashboard/Dashboard';
import { Legal } from './settings/Legal';
import { PermissionRequest } from './permission/PermissionRequest';
import { PushNotificationsPermissionRequestError } from './permission/PushNotificationsPermissionRequestError';
import { Settings } from './settings/Settings';
import { Transaction } from './transaction/Transaction';
import { TransactionError } from './transaction/TransactionError';
import { WalletDetails } from './details/WalletDetails';

export const walletRoutes: RouteEntry[] = [
  {
    name: WalletRoutes.Dashboard,
    getComponent: () => Dashboard,
    link: 'wallets',
    stack: TabRoutes.Cashback,
    options: { animation: 'none' },
  },
  {
    name: WalletRoutes.ActivationNFC,
    // The same component as for the plain dashboard, under a second route name. Only this route
    // carries `cardId` and `activationToken`.
    getComponent: () => Dashboard,
    link: 'card/:cardId/card-tap/activation-token/:activationToken',
    stack: TabRoutes.Cashback,
  },
  {
    name: WalletRoutes.WalletDetails,
    getComponent: () => WalletDetails,
    link: 'wallet/:walletId',
    stack: TabRoutes.Cashback,
    options: { animation: 'none' },
  },
  {
    name: WalletRoutes.Transaction,
    // The names after the colons become the parameters, so they must match those in WalletRoutes.
    // The link 'wallet/7/transaction/42' gives `walletId` '7' and `transactionId` '42'.
    getComponent: () => Transaction,
    link: 'wallet/:walletId/transaction/:transactionId',
    stack: TabRoutes.Cashback,
  },
  {
    name: WalletRoutes.Settings,
    getComponent: () => Settings,
    link: 'wallet/:walletId/settings',
    stack: TabRoutes.Cashback,
  },
  {
    name: WalletRoutes.Legal,
    // A link supplies the wallet's id, but Settings navigates here without it. That is why the
    // parameter is optional in WalletRoutes.
    getComponent: () => Legal,
    link: 'wallet/:walletId/settings/legal',
    stack: TabRoutes.Cashback,
  },
  {
    name: WalletRoutes.Balance,
    getComponent: () => Balance,
    link: 'wallet/:walletid/settings/limits',
    stack: TabRoutes.Cashback,
  },
  {
    name: WalletRoutes.ComingSoon,
    // Has no link, so it is opened by navigation inside the app, such as from the row for a second
    // card in Settings.
    getComponent: () => ComingSoon,
    stack: TabRoutes.Cashback,
  },
  {
    name: WalletRoutes.TransactionError,
    getComponent: () => TransactionError,
    options: { presentation: 'modal', gestureEnabled: false },
  },
  {
    name: WalletRoutes.PushNotificationsPermissionRequest,
    // With the gesture off, the modal can't be swiped away, so the customer leaves through the
    // page's own buttons and `leave` decides where to go.
    getComponent: () => PermissionRequest,
    options: { presentation: 'modal', gestureEnabled: false },
  },
  {
    name: WalletRoutes.PushNotificationsPermissionRequestError,
    // Keeps the default gesture, unlike the request itself.
    getComponent: () => PushNotificationsPermissionRequestError,
    options: { presentation: 'modal' },
  },
];
