import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { BillBreakdownScreen } from './breakdown/BillBreakdownScreen';
import { AddPaymentCardScreenNew } from './cards/AddPaymentCardScreenNew';
import { BillDetailsScreen } from './details/BillDetailsScreen';
import { BillFeedbackModal } from './feedback/BillFeedbackModal';
import { BillsScreen } from './list/BillsScreen';
import { BillPaymentConfirmationScreen } from './payment/BillPaymentConfirmationScreen';
import { BillPaymentScreen } from './payment/BillPaymentScreen';
import { ThreeDSScreen } from './payment/ThreeDSScreen';
import { PaymentsRootScreen } from './payments/PaymentsRootScreen';
import { BillsRoutes } from './routeNames';

export const BillsNavigation: RouteEntry[] = [
  {
    name: BillsRoutes.Bills,
    get component() {
      return BillsScreen;
    },
    link: 'bills',
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.Details,
    get component() {
      return BillDetailsScreen;
    },
    stack: TabRoutes.Root,
    options: { presentation: 'card', animation: 'slide_from_right' },
  },
  {
    name: BillsRoutes.Payments,
    get component() {
      return PaymentsRootScreen;
    },
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.BillBreakdown,
    get component() {
      return BillBreakdownScreen;
    },
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.PaymentForm,
    get component() {
      return BillPaymentScreen;
    },
    link: 'bill-payment-form',
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.AddPaymentCard,
    get component() {
      return AddPaymentCardScreenNew;
    },
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.PaymentThreeDSecure,
    get component() {
      return ThreeDSScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.PaymentConfirmation,
    get component() {
      return BillPaymentConfirmationScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.BillFeedback,
    get component() {
      return BillFeedbackModal;
    },
    options: { presentation: 'modal' },
  },
];
