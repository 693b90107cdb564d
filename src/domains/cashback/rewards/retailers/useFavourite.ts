import { triggerHaptic } from '@/core/platform/haptics';
import { usePromiseState } from '@/components/hooks';
import type { Partner } from './partners';
import { GetRetailersDocument, useCbcSetRetailerFavouriteMutation } from './retailers.generated';

/**
 * Adds a partner to the favourites or removes it. The cache is updated at once, and with it all screens that show the
 * partner.
 */
export function useFavourite({ id, favourite }: Pick<Partner, 'id' | 'favourite'>) {
  const [setFavourite, { client }] = useCbcSetRetailerFavouriteMutation({
    context: { withCastleToken: true },
  });
  const [toggle] = usePromiseState(async () => {
    triggerHaptic('impactLight');
    const answer = await setFavourite({
      variables: { id, favourite: !favourite },
      optimisticResponse: { cbcSetRetailerFavourite: true },
      update: (cache, { data }) => {
        if (!data?.cbcSetRetailerFavourite) return;
        const record = cache.identify({ __typename: 'CbcRetailer', id });
        cache.modify({ id: record, fields: { favourite: () => !favourite } });
      },
    }).catch(() => undefined);
    if (answer?.data?.cbcSetRetailerFavourite) return;
    // Only the response may have been lost, so the list is fetched again.
    await client.refetchQueries({ include: [GetRetailersDocument] }).catch(() => {});
  });
  return () => void toggle();
}
