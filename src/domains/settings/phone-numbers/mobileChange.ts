import { confirmed } from '@/core/graphql/changes';
import { GetObfuscatedCustomerMobileDocument } from '@/auth/otp/getObfuscatedCustomerMobile.generated';
import { client } from '@/core/graphql/client';
import { accountAtom } from '@/core/session/state/account';
import { store } from '@/core/state/store';
import { defineAction, tellOutcome } from '@/components/actions';
import { ChangeMobileDocument } from './phoneNumbers.generated';

export const ALERT_MESSAGE_FAILURE = 'Mobile update failed.';

type Change = {
  mobile: string;
  /** The id of a callback from a screen that waits for the new number. */
  onUpdated?: string;
};

/**
 * Changes the number to which one-time codes go. A customer has one, so its subject is always "customer". It has no
 * `check`, since the server shows only the last digits of the number.
 */
export const mobileChange = defineAction({
  async send({ mobile }: Change) {
    const { accountId } = store.get(accountAtom);
    const { data } = await client.mutate({
      mutation: ChangeMobileDocument,
      variables: { accountId, mobile },
      refetchQueries: [{ query: GetObfuscatedCustomerMobileDocument, variables: { accountId } }],
    });
    confirmed(data?.changeMobile ?? true);
    return mobile;
  },
  onUntold: tellOutcome('your mobile number was changed', ALERT_MESSAGE_FAILURE),
});
