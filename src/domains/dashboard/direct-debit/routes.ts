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

/** The steps of setting up a Direct Debit. They open in front of the tabs, or as a stack in a tab. */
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
    // A swipe would lead back to the finished steps.
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
