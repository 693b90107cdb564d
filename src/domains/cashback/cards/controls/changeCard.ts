import type { TypedDocumentNode } from '@apollo/client';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import { GetCbcCardSettingsDocument, type CardSettingsFragment } from './controls.generated';

export type Switch = TypedDocumentNode<{ card: CardSettingsFragment | null }, { cardID: string }>;

const context = { withCastleToken: true };

/** Switches, and gives what the card is like then. Without an answer, the server may have done it all the same. */
export async function changeCard(mutation: Switch, cardId: string) {
  try {
    const { data } = await client.mutate({ mutation, variables: { cardID: cardId }, context });
    return data?.card;
  } catch (error) {
    if (isRefused(error)) return undefined;
    const { data } = await client
      .query({
        query: GetCbcCardSettingsDocument,
        variables: { cardId },
        fetchPolicy: 'network-only',
        context,
      })
      .catch(() => ({ data: undefined }));
    return data?.card;
  }
}
