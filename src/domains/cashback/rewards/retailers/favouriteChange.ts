import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction } from '@/components/actions';
import { CbcSetRetailerFavouriteDocument, GetRetailersDocument } from './retailers.generated';

type Change = { id: string; favourite: boolean };

/** Adds a partner to the favourites or removes it. Its subject is the partner's id. */
export const favouriteChange = defineAction({
  isSwitch: true,
  async send({ id, favourite }: Change) {
    const { data } = await client.mutate({
      mutation: CbcSetRetailerFavouriteDocument,
      variables: { id, favourite },
      context: { withCastleToken: true },
      update: (cache, answer) => {
        if (!answer.data?.cbcSetRetailerFavourite) return;
        const record = cache.identify({ __typename: 'CbcRetailer', id });
        cache.modify({ id: record, fields: { favourite: () => favourite } });
      },
    });
    confirmed(data?.cbcSetRetailerFavourite);
  },
  // The partner's heart shows what is stored.
  onUntold() {},
  // Only the response may have been lost, so the list is fetched again.
  onFailed: () => void client.refetchQueries({ include: [GetRetailersDocument] }).catch(() => {}),
});
