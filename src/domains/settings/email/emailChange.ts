import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellOutcome, useJustSaved } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { useWhoAmICustomerQuery, WhoAmICustomerDocument } from '../account/account.generated';
import { RequestEmailChangeDocument } from './email.generated';

type Change = {
  email: string;
  /** The address that waited for its verification before. */
  pendingEmail?: string | null;
  /** The title of the message if the server refuses. */
  failure: string;
};

/** Whether two addresses are the same. Servers may store them in small letters. */
const isSameAddress = (one: string, other?: string | null) => one.toLowerCase() === other?.toLowerCase();

async function fetchPendingEmail() {
  const { data } = await client.query({ query: WhoAmICustomerDocument, fetchPolicy: 'network-only' });
  return data?.whoAmI.principal.customer?.accountEmailPendingVerificationInfo?.pendingEmail;
}

/**
 * Sends a verification link to a new address. A customer has one address, so the subject is always "customer". If the
 * link goes to the same address again, the server can't say whether it was sent.
 */
export const emailChange = defineAction({
  async send({ email }: Change) {
    const { data } = await client.mutate({ mutation: RequestEmailChangeDocument, variables: { email } });
    confirmed(data?.requestEmailChange ?? true);
    return email;
  },
  check: async ({ email, pendingEmail }) =>
    !isSameAddress(email, pendingEmail) && isSameAddress(email, await fetchPendingEmail())
      ? email
      : undefined,
  onUntold(outcome) {
    const { email, failure } = outcome.input;
    tellOutcome(`an email was sent to ${email}`, failure)(outcome);
  },
});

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
