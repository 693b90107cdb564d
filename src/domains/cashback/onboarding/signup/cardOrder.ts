import { track } from '@/core/analytics/tracker';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellOutcome } from '@/components/actions';
import { onboardingEvents } from '../analytics';
import { refreshAccount } from '../identity/refreshAccount';
import { prepareData, type CardHolder } from './cardHolder';
import { CbcCanOrderWalletDocument, CreateServiceOrderDocument } from './signup.generated';

type Order = { main: CardHolder; additional?: CardHolder; monthsExemptFromCharges: number };

export const PLACED = 'your order was placed';
export const FAILURE = 'There was a problem submitting your order. Please try again later.';

/** Whether the API already has an order from this customer. */
async function isOrdered() {
  const { data } = await client.query({ query: CbcCanOrderWalletDocument, fetchPolicy: 'network-only' });
  return data?.cbcCanOrderWallet.reason === 'PendingOrder';
}

/** Orders the first Cashback Cards. A customer does this once, so its subject is always "customer". */
export const cardOrder = defineAction({
  async send({ main, additional, monthsExemptFromCharges }: Order, { key }) {
    // An order with other details may have succeeded before, without a response.
    if (await isOrdered()) return {};
    const variables = prepareData(main, additional);
    track(
      onboardingEvents.cashbackNewServiceConfirmOrderClickedEvent({
        months_exempt_from_charges: monthsExemptFromCharges,
        number_of_cards: [variables.cardHolders].flat().length,
      }),
    );
    const { data } = await client.mutate({
      mutation: CreateServiceOrderDocument,
      variables,
      fetchPolicy: 'no-cache',
      context: { headers: { 'idempotency-key': key } },
    });
    confirmed(data?.createServiceOrder);
    return {};
  },
  check: async () => ((await isOrdered()) ? {} : undefined),
  // The order may have made an identity document necessary.
  onDone: () => void refreshAccount(),
  onFailed(_, { monthsExemptFromCharges }) {
    track(
      onboardingEvents.cashbackNewServiceOrderFailedMessageViewedEvent({
        months_exempt_from_charges: monthsExemptFromCharges,
      }),
    );
  },
  onUntold: tellOutcome(PLACED),
});
