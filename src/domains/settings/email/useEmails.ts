import { useJustSaved } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { useWhoAmICustomerQuery } from '../account/account.generated';
import { emailChange, isSameAddress } from './emailChange';

/** The customer's e-mail address, and the new one that waits for its verification. */
export function useEmails() {
  const result = useWhoAmICustomerQuery({ fetchPolicy: 'cache-and-network' });
  const customer = result.data?.whoAmI.principal.customer;
  const email = customer?.accountEmail;
  const { pendingEmail, emailLinkExpired } = customer?.accountEmailPendingVerificationInfo ?? {};
  const requested = useJustSaved(
    emailChange,
    'customer',
    (address) => isSameAddress(address, email) || (isSameAddress(address, pendingEmail) && !emailLinkExpired),
  );
  // The customer may have confirmed the new address in their inbox, or changed it on the website.
  useRefreshOnFocus(result);
  return {
    result,
    email,
    pendingEmail: requested ?? pendingEmail,
    emailLinkExpired: !requested && emailLinkExpired === true,
  };
}
