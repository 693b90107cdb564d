import type { RouteEntry } from '@/core/navigation';
import { DirectDebitConfirm } from './DirectDebitConfirm';
import { DirectDebitContact } from './DirectDebitContact';
import { DirectDebitGuarantee } from './DirectDebitGuarantee';
import { DirectDebitLegalAgreements } from './DirectDebitLegalAgreements';
import { DirectDebitSetup } from './DirectDebitSetup';
import { DirectDebitSetupSuccess } from './DirectDebitSetupSuccess';
import { DirectDebitRoutes } from '../routeNames';

/** The steps of setting up a Direct Debit. They open in front of the tabs, or as a stack in a tab. */
export const DirectDebitNavigation: RouteEntry[] = [
  {
    name: DirectDebitRoutes.Setup,
    getComponent: () => DirectDebitSetup,
    options: { presentation: 'modal' },
  },
  {
    name: DirectDebitRoutes.LegalAgreements,
    getComponent: () => DirectDebitLegalAgreements,
    options: { presentation: 'modal' },
  },
  {
    name: DirectDebitRoutes.Confirm,
    getComponent: () => DirectDebitConfirm,
    options: { presentation: 'modal' },
  },
  {
    name: DirectDebitRoutes.Contact,
    getComponent: () => DirectDebitContact,
    options: { presentation: 'modal' },
  },
  {
    name: DirectDebitRoutes.Guarantee,
    getComponent: () => DirectDebitGuarantee,
    options: { presentation: 'modal' },
  },
  {
    name: DirectDebitRoutes.SetupSuccess,
    getComponent: () => DirectDebitSetupSuccess,
    // A swipe would lead back to the finished steps.
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
