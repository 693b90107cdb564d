import { track } from '@/core/analytics/tracker';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellFailure } from '@/components/actions';
import { insuranceEvents } from '../analytics';
import { InsurancePolicyDocument, UpdateInsurancePolicyAutoRenewalDocument } from './policyDetails.generated';

type Change = { policyId: string; product: string; autoRenewal: boolean };

/** Asks the server whether a policy renews itself. All screens that show it are updated. */
async function fetchAutoRenewal(policyId: string) {
  const { data } = await client.query({
    query: InsurancePolicyDocument,
    variables: { policyId },
    fetchPolicy: 'network-only',
  });
  return data?.insurancePolicy?.autoRenewalPreferred;
}

/** Changes whether a policy renews itself. Its subject is the policy's id. */
export const autoRenewalChange = defineAction({
  async send({ policyId, autoRenewal }: Change) {
    const { data } = await client.mutate({
      mutation: UpdateInsurancePolicyAutoRenewalDocument,
      variables: { policyId, autoRenewal },
      // Otherwise a refresh that has begun before the change could return the old choice to the screen.
      fetchPolicy: 'no-cache',
    });
    confirmed(data?.updateInsurancePolicyAutoRenewal);
    return autoRenewal;
  },
  check: async ({ policyId, autoRenewal }) =>
    (await fetchAutoRenewal(policyId)) === autoRenewal ? autoRenewal : undefined,
  onDone(autoRenewal, { policyId, product }) {
    void fetchAutoRenewal(policyId).catch(() => {});
    track(
      insuranceEvents.insuranceAutoRenewPreferenceUpdateAttemptedEvent({
        auto_renew_is_selected: autoRenewal,
        insurance_product: product,
      }),
    );
  },
  // Told wherever the customer is, since a renewal costs money.
  onUntold: tellFailure(
    'your auto-renewal was changed',
    'QV',
    'We couldn’t change your auto-renewal. Please try again later.',
  ),
});
