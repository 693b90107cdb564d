/*
 * Gives the wallet's screens typed names: the type argument of `route` describes the parameters
 * that a screen is opened with. The components are attached separately in routes.ts, so a screen
 * can navigate to another one without importing it, which avoids import cycles.
 */
import { route } from '@/core/navigation/route';

type InWallet = { walletId: string };

export const WalletRoutes = {
  Dashboard: route('CashbackDashboard'),
  ActivationNFC: route<{ cardId: string; activationToken: string }>('CashbackActivationNFC'),
  WalletDetails: route<InWallet>('CashbackWalletDetails'),
  /** `type` is missing when a link opens the screen. */
  Transaction: route<InWallet & { transactionId: string; type?: string }>('CashbackTransaction'),
  TransactionError: route<InWallet>('CashbackTransactionError'),
  Settings: route<InWallet>('CashbackSettings'),
  Legal: route<{ walletId?: string }>('CashbackLegal'),
  Balance: route<{ walletid?: string }>('CashbackBalance'),
  ComingSoon: route('CashbackComingSoon'),
  PushNotificationsPermissionRequest: route('CashbackPushNotificationsPermissionRequest'),
  PushNotificationsPermissionRequestError: route('CashbackPushNotificationsPermissionRequestError'),
};
