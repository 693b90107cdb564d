/*
 * Defines how a landline number is sent, how its arrival is checked, and what the customer is
 * told. Sending and checking both take the account id from the store, so the code needs no
 * component around it.
 */
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { accountAtom } from '@/core/session/state/account';
import { store } from '@/core/state/store';
import { defineAction, tellFailure } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { CorrespondenceDisplayAddressDocument } from '../account/account.generated';
import { isSameNumber } from './isSameNumber';
import { UpdateLandlineDocument } from './phoneNumbers.generated';

export const ALERT_MESSAGE_SUCCESS = 'Success';
export const ALERT_MESSAGE_FAILURE = 'Landline update failed.';

/**
 * Read at the time of each call, so that a request uses the account that is logged in then.
 */
const accountId = () => store.get(accountAtom).accountId;

/** Asks the server for the number. All screens that show it are updated. */
async function fetchLandline() {
  // Skips reading the cache, which may hold the old number, but still writes the answer to it.
  const { data } = await client.query({
    query: CorrespondenceDisplayAddressDocument,
    variables: { id: accountId() },
    fetchPolicy: 'network-only',
  });
  return data?.accountPlatform.customerAccount?.correspondenceDetails?.landline;
}

/** Changes the landline number. A customer has one, so its subject is always "customer". */
export const landlineChange = defineAction({
  async send({ landline }: { landline: string }) {
    const variables = { accountId: accountId(), landline };
    const { data } = await client.mutate({ mutation: UpdateLandlineDocument, variables });
    confirmed(data?.updateLandline);
    return landline;
  },
  // Spaces don't count in this comparison. Undefined means that the server has another number.
  check: async ({ landline }) => (isSameNumber(await fetchLandline(), landline) ? landline : undefined),
  onDone() {
    // The change is already done here, so a failed reload is ignored.
    void fetchLandline().catch(() => {});
    void InfoAlert(ALERT_MESSAGE_SUCCESS, 'Your landline number has been updated.');
  },
  onUntold: tellFailure('your landline number was changed', ALERT_MESSAGE_FAILURE),
});
