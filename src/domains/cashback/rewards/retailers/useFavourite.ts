import { triggerHaptic } from '@/core/platform/haptics';
import { usePromiseState } from '@/components/hooks';
import type { Partner } from './partners';
import { GetRetailersDocument, useCbcSetRetailerFavouriteMutation } from './retailers.generated';

/** Turns a partner's heart. It shows the partner's record, and with it all places where the partner stands. */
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
    // The answer may have been lost after the change was made: the list knows.
    await client.refetchQueries({ include: [GetRetailersDocument] }).catch(() => {});
  });
  return () => void toggle();
}
