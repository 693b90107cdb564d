import type { TypedDocumentNode } from '@apollo/client';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import { GetCbcCardSettingsDocument, type CardSettingsFragment } from './controls.generated';

export type Switch = TypedDocumentNode<{ card: CardSettingsFragment | null }, { cardID: string }>;

const context = { withCastleToken: true };

/**
 * Changes a card's setting. Resolves to the card's settings after the change. If the response was lost, it fetches
 * them, since the server may have made the change.
 */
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
