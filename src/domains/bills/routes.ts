import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { BillsRoutes } from './routeNames';

export const BillsNavigation: RouteEntry[] = [
  {
    name: BillsRoutes.Bills,
    get component() {
      return NotBuiltScreen;
    },
    link: 'bills',
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.Details,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.Root,
    options: { presentation: 'card', animation: 'slide_from_right' },
  },
  {
    name: BillsRoutes.Payments,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.BillBreakdown,
    get component() {
      return NotBuiltScreen;
    },
    stack: TabRoutes.More,
  },
  {
    name: BillsRoutes.PaymentForm,
    get component() {
      return NotBuiltScreen;
    },
    link: 'bill-payment-form',
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.AddPaymentCard,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.PaymentThreeDSecure,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.PaymentConfirmation,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: BillsRoutes.BillFeedback,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
];
