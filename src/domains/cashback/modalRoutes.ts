/*
 * Lists, as plain data, the cashback screens that are presented as modals. Each entry ties a name
 * from `CashbackRoutes` to a function that returns the component, and some add a `link`, the path
 * that leads to the screen. All of them return the same component, so an entry differs from the
 * next only by its name, link and options. Nothing here navigates or keeps state.
 */
import type { RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { CashbackRoutes } from './routeNames';

/** The screens that open in front of the tabs. */
export const modalRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.AddToAppleOnboarding,
    // A function and not the component itself, so whoever reads the list decides when to ask for
    // it. In the link, `:walletId` stands for one segment of the path, which differs from wallet
    // to wallet.
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/add-to-wallet/apple/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToAppleVerification,
    // This path differs from the one for onboarding only in its last segment, so that segment has
    // to stay distinct.
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/add-to-wallet/apple/verification',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToGoogleOnboarding,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/add-to-wallet/google/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentError,
    // Without a `link`, the entry offers no path to this screen, and code has to open it by its
    // name.
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.MagicModal,
    // The path carries two parameters, the wallet and the transaction. It starts with
    // `cashback/wallet`, where the other links in this list start with `wallet`.
    getComponent: () => NotBuiltScreen,
    link: 'cashback/wallet/:walletId/magic/:transactionId',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AutoTopUpError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.ActivationSuccess,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OneFinalThing,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.TopUpDebitCardSuccess,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AutoTopUpAddSuccess,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.PushNotificationsPermissionRequest,
    // With `gestureEnabled: false`, a swipe doesn't dismiss the modal, so the screen itself has to
    // offer a way out. The option concerns the gesture only, not Android's back button.
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal', gestureEnabled: false },
  },
  {
    name: CashbackRoutes.Terms,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/settings/terms',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentHelp,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentAccepted,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentDeclined,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.MagstripeEnableSuccess,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OrderPhysicalCardSuccess,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OpenBankingConsentError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OrderPhysicalCardError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.PushNotificationsPermissionRequestError,
    // Unlike the request itself, this one leaves the gesture at its default.
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.RetailerError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.SignupError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.TopUpDebitCardError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.TransactionError,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.RetailersModal,
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.EditCardholderOnboardingModal,
    // As with the request for push notifications, a swipe doesn't close this one.
    getComponent: () => NotBuiltScreen,
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
