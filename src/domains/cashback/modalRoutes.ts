import type { RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { CashbackRoutes } from './routeNames';

/** The screens that open in front of the tabs. */
export const modalRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.AddToAppleOnboarding,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/add-to-wallet/apple/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToAppleVerification,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/add-to-wallet/apple/verification',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToGoogleOnboarding,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/add-to-wallet/google/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.MagicModal,
    get component() {
      return NotBuiltScreen;
    },
    link: 'cashback/wallet/:walletId/magic/:transactionId',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AutoTopUpError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.ActivationSuccess,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OneFinalThing,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.TopUpDebitCardSuccess,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AutoTopUpAddSuccess,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.PushNotificationsPermissionRequest,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal', gestureEnabled: false },
  },
  {
    name: CashbackRoutes.Terms,
    get component() {
      return NotBuiltScreen;
    },
    link: 'wallet/:walletId/settings/terms',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentHelp,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentAccepted,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentDeclined,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.MagstripeEnableSuccess,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OrderPhysicalCardSuccess,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OpenBankingConsentError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OrderPhysicalCardError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.PushNotificationsPermissionRequestError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.RetailerError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.SignupError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.TopUpDebitCardError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.TransactionError,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.RetailersModal,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.EditCardholderOnboardingModal,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
