import type { RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { DashboardRoutes } from '../routeNames';

/** Setting up a Direct Debit: in front of the tabs, and as a stack of its own in the Home tab. */
export const DirectDebitNavigation: RouteEntry[] = [
  {
    name: DashboardRoutes.DirectDebitSetup,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitLegalAgreements,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitConfirm,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitContact,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitGuarantee,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
  {
    name: DashboardRoutes.DirectDebitSetupSuccess,
    get component() {
      return NotBuiltScreen;
    },
    options: { presentation: 'modal' },
  },
];
