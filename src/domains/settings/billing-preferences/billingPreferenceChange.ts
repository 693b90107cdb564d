import { defineAction } from '@/core/actions';
import { track } from '@/core/analytics/useTracking';
import { client } from '@/core/graphql/client';
import { BillingCommunicationPreference } from '@/core/graphql/schema.generated';
import { InfoAlert } from '@/components/dialogs';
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

const query = GetBillingPreferencesDocument;

/** Changes how bills are delivered. A customer has one preference, so its subject is always "customer". */
export const billingPreferenceChange = defineAction({
  async send({ billingType }: Change) {
    await client.mutate({
      mutation: BillingCommunicationPreferenceDocument,
      variables: { billingCommunicationPreference: billingType },
    });
    return {};
  },
  async check({ billingType }) {
    const { data } = await client.query({ query, fetchPolicy: 'network-only' });
    const isPaperless = data?.customerBilling?.billingPreferences?.email === true;
    return isPaperless === (billingType === BILLING_TYPE.EMAIL) ? {} : undefined;
  },
  onDone(_, { billingType }) {
    track(billingEvents.billingPreferenceConfirmedEvent({ delivery_method: billingType }));
    const billingPreferences = {
      __typename: 'BillingPreferences',
      email: billingType === BILLING_TYPE.EMAIL,
    };
    client.cache.updateQuery(
      { query },
      (known) =>
        known?.customerBilling && { customerBilling: { ...known.customerBilling, billingPreferences } },
    );
  },
  // Told wherever the customer is, since each bill on paper costs money.
  onFailed: () => void InfoAlert('Oops!', 'We’re having some trouble. Please try again later.'),
});
