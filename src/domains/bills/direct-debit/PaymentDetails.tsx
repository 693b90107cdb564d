/*
 * Picks the view by whether a saved Direct Debit was passed, where null and undefined both count
 * as none. Both views get the same handler, so a first setup and a change open the same steps.
 */
import { useNavigation } from '@/core/navigation';
import { DirectDebitRoutes } from '../routeNames';
import { useTrackDirectDebitSetupStarted } from '../analytics';
import { DirectDebitNotSet } from './DirectDebitNotSet';
import { DirectDebitSet, type SavedDirectDebit } from './DirectDebitSet';

/** The customer's Direct Debit, or an offer to set one up. */
export function PaymentDetails({ directDebit }: { directDebit?: SavedDirectDebit | null }) {
  const { navigate } = useNavigation();
  const trackSetupStarted = useTrackDirectDebitSetupStarted();
  const navigateToDirectDebitForm = () => {
    // True means a change of bank account, false a first setup.
    trackSetupStarted({ has_direct_debit: Boolean(directDebit) });
    navigate(DirectDebitRoutes.Modal);
  };
  return directDebit ? (
    <DirectDebitSet directDebit={directDebit} onSetupDirectDebit={navigateToDirectDebitForm} />
  ) : (
    <DirectDebitNotSet onSetupDirectDebit={navigateToDirectDebitForm} />
  );
}
