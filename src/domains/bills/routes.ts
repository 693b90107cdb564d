/*
 * Lists the screens of bills and payments for the navigator, with the stack, link and presentation
 * of each. The entries take their names from `routeNames`, so screens can navigate to one another
 * without importing this table. The entries of the Direct Debit steps come from their own list and
 * are appended at the end.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { BillBreakdownScreen } from './breakdown/BillBreakdownScreen';
import { BillDetailsScreen } from './details/BillDetailsScreen';
import { DirectDebitNavigationStack } from './direct-debit/DirectDebitNavigationStack';
import { DirectDebitNavigation } from './direct-debit/routes';
import { BillFeedbackModal } from './feedback/BillFeedbackModal';
import { BillsScreen } from './list/BillsScreen';
import { BillPaymentConfirmationScreen } from './make-payment/BillPaymentConfirmationScreen';
import { BillPaymentScreen } from './make-payment/BillPaymentScreen';
import { ThreeDSScreen } from './make-payment/ThreeDSScreen';
import { PaymentsRootScreen } from './payment-details/PaymentsRootScreen';
import { BillsRoutes, DirectDebitRoutes } from './routeNames';

export const BillsNavigation: RouteEntry[] = [
  {
    name: BillsRoutes.Bills,
    // A function reads the import only when it is called, so the table can be built even if a
    // screen's module is still loading in an import cycle.
    getComponent: () => BillsScreen,
    link: 'bills',
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.Details,
    // Details go into the root stack, unlike the list and the payments, which belong to the More
    // tab.
    getComponent: () => BillDetailsScreen,
    stack: TabRoutes.Root,
    options: { presentation: 'card', animation: 'slide_from_right' },
  },
  {
    name: BillsRoutes.Payments,
    getComponent: () => PaymentsRootScreen,
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.BillBreakdown,
    getComponent: () => BillBreakdownScreen,
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.PaymentForm,
    // The steps of a payment name no stack and share the modal presentation.
    getComponent: () => BillPaymentScreen,
    link: 'bill-payment-form',
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.PaymentThreeDSecure,
    getComponent: () => ThreeDSScreen,
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.PaymentConfirmation,
    getComponent: () => BillPaymentConfirmationScreen,
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.BillFeedback,
    getComponent: () => BillFeedbackModal,
    options: { presentation: 'modal' },
  },
  {
    name: DirectDebitRoutes.Modal,
    // Only this entry of the two for the same route has the link, so the link leads to the Home
    // tab.
    getComponent: () => DirectDebitNavigationStack,
    link: 'billing/direct-debit',
    stack: TabRoutes.Home,
  },
  // The payment details in the More tab open it too.
  {
    name: DirectDebitRoutes.Modal,
    getComponent: () => DirectDebitNavigationStack,
    stack: TabRoutes.More,
  },
  ...DirectDebitNavigation,
];
