import type { RouteEntry } from '@/app/navigation';
import {
  DirectDebitConfirm,
  DirectDebitContact,
  DirectDebitGuarantee,
  DirectDebitLegalAgreements,
  DirectDebitSetup,
  DirectDebitSetupSuccess,
} from '@/domains/bills';
import { DashboardRoutes } from '../routeNames';

/** Setting up a Direct Debit: in front of the tabs, and as a stack of its own in the Home tab. */
export const DirectDebitNavigation: RouteEntry[] = [
  {
    name: DashboardRoutes.DirectDebitSetup,
    get component() {
      return DirectDebitSetup;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitLegalAgreements,
    get component() {
      return DirectDebitLegalAgreements;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitConfirm,
    get component() {
      return DirectDebitConfirm;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitContact,
    get component() {
      return DirectDebitContact;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitGuarantee,
    get component() {
      return DirectDebitGuarantee;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitSetupSuccess,
    get component() {
      return DirectDebitSetupSuccess;
    },
    // What lies beneath has been done.
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
