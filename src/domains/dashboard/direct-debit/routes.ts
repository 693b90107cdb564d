import type { RouteEntry } from '@/core/navigation';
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
    getComponent: () => DirectDebitSetup,
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitLegalAgreements,
    getComponent: () => DirectDebitLegalAgreements,
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitConfirm,
    getComponent: () => DirectDebitConfirm,
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitContact,
    getComponent: () => DirectDebitContact,
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitGuarantee,
    getComponent: () => DirectDebitGuarantee,
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitSetupSuccess,
    getComponent: () => DirectDebitSetupSuccess,
    // What lies beneath has been done.
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
