import { defineAction } from '@/core/actions';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { sayUnconfirmed } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { CbcSetCardHolderMarketingDocument } from './cardholder.generated';
import { fetchHolder } from './holder';

type Change = { cardId: string; cardHolderId: string; optedIn: boolean };

/** Changes a cardholder's marketing preference. Its subject is the card's id. */
export const marketingChange = defineAction({
  isSwitch: true,
  async send({ cardHolderId, optedIn }: Change) {
    const { data } = await client.mutate({
      mutation: CbcSetCardHolderMarketingDocument,
      variables: { cardHolderId, optedIn },
      context: { withCastleToken: true },
    });
    if (!data?.cbcSetCardHolderMarketing) throw new Refusal('The preference was not saved');
    return {};
  },
  check: async ({ cardId, optedIn }) =>
    (await fetchHolder(cardId))?.optedInToMarketing === optedIn ? {} : undefined,
  onFailed: (_error, _change, status) =>
    void (status === 'refused'
      ? InfoAlert('Oops', "We couldn't change your marketing preferences. Please try again.")
      : sayUnconfirmed('your marketing preferences were changed')),
});
