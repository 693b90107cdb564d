import { track } from '@/core/analytics/tracker';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { BillingCommunicationPreference } from '@/core/graphql/schema.generated';
import { defineAction, tellOutcome } from '@/components/actions';
import { billingEvents } from '@/domains/bills';
import {
  BillingCommunicationPreferenceDocument,
  GetBillingPreferencesDocument,
} from './billingPreferences.generated';

export const BILLING_TYPE = {
  EMAIL: BillingCommunicationPreference.BillingCommunicationPreferenceEmail,
  PRINT: BillingCommunicationPreference.BillingCommunicationPreferencePrint,
} as const;

type Change = { billingType: BillingCommunicationPreference };

/** Asks the server for the preference. All screens that show it are updated. */
async function fetchBillingType() {
  const { data } = await client.query({
    query: GetBillingPreferencesDocument,
    fetchPolicy: 'network-only',
  });
  const isPaperless = data?.customerBilling?.billingPreferences?.email;
  if (typeof isPaperless !== 'boolean') return undefined;
  return isPaperless ? BILLING_TYPE.EMAIL : BILLING_TYPE.PRINT;
}

/** Changes how bills are delivered. A customer has one preference, so its subject is always "customer". */
export const billingPreferenceChange = defineAction({
  async send({ billingType }: Change) {
    const { data } = await client.mutate({
      mutation: BillingCommunicationPreferenceDocument,
      variables: { billingCommunicationPreference: billingType },
    });
    confirmed(data?.setBillingCommunicationPreference);
    return billingType;
  },
  check: async ({ billingType }) => ((await fetchBillingType()) === billingType ? billingType : undefined),
  onDone(billingType) {
    track(billingEvents.billingPreferenceConfirmedEvent({ delivery_method: billingType }));
    void fetchBillingType().catch(() => {});
  },
  // Told wherever the customer is, since each bill on paper costs money.
  onUntold: tellOutcome(
    'your billing preference was changed',
    'Oops!',
    'We’re having some trouble. Please try again later.',
  ),
});
