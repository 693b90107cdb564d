import { defineAction } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { WhoAmICustomerDocument } from '../account/account.generated';
import { RequestEmailChangeDocument } from './email.generated';

type Change = {
  email: string;
  /** The address that waited for its verification before. */
  pendingEmail?: string | null;
};

/** Whether two addresses are the same. Servers may store them in small letters. */
export const isSameAddress = (one: string, other?: string | null) =>
  one.toLowerCase() === other?.toLowerCase();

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
    await client.mutate({ mutation: RequestEmailChangeDocument, variables: { email } });
    return email;
  },
  check: async ({ email, pendingEmail }) =>
    !isSameAddress(email, pendingEmail) && isSameAddress(email, await fetchPendingEmail())
      ? email
      : undefined,
});
