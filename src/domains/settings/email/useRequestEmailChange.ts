import { WhoAmICustomerDocument } from '../account/account.generated';
import { getGqlError } from '../getGqlError';
import { useRequestEmailChangeMutation } from './email.generated';

/** Sends a verification link to a new address. The message of an error is for the customer. */
export function useRequestEmailChange() {
  const [request, { loading, error }] = useRequestEmailChangeMutation();

  const requestEmailChange = async ({ email }: { email: string }) => {
    try {
      await request({
        variables: { email },
        update(cache) {
          cache.updateQuery({ query: WhoAmICustomerDocument }, (known) => {
            const customer = known?.whoAmI.principal.customer;
            if (!customer) return undefined;
            const accountEmailPendingVerificationInfo = {
              __typename: 'EmailPendingVerification',
              pendingEmail: email,
              emailLinkExpired: false,
            };
            return {
              ...known,
              whoAmI: {
                ...known.whoAmI,
                principal: {
                  ...known.whoAmI.principal,
                  customer: { ...customer, accountEmailPendingVerificationInfo },
                },
              },
            };
          });
        },
      });
    } catch (failure) {
      throw new Error(getGqlError(failure), { cause: failure });
    }
  };
  return { requestEmailChange, requestingEmailChange: loading, requestingEmailChangeError: error };
}
