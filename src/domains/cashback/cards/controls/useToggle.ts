import { CombinedGraphQLErrors, type TypedDocumentNode } from '@apollo/client';
import { client } from '@/app/graphql/client';
import { usePromiseState } from '@/components/hooks';
import { useToast } from '@/components/toasts';
import { GetCbcCardSettingsDocument, type CardSettingsFragment } from './controls.generated';

export type Switch = TypedDocumentNode<{ card: CardSettingsFragment | null }, { cardID: string }>;

export type Setting = {
  isOn: (card: CardSettingsFragment) => boolean;
  on: Switch;
  off: Switch;
  /** What a switch would do, for those for whom it has failed. */
  toTurnOn: string;
  toTurnOff: string;
  onTurnedOn?: () => void;
};

const context = { withCastleToken: true };

/** Switches, and gives what the card is like then. Without an answer, the server may have done it all the same. */
async function change(mutation: Switch, cardId: string) {
  try {
    const { data } = await client.mutate({ mutation, variables: { cardID: cardId }, context });
    return data?.card;
  } catch (error) {
    if (CombinedGraphQLErrors.is(error)) return undefined;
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

/** Turns a card's setting around on the server. Every screen that shows the card follows, since the cache learns of it. */
export function useToggle({ isOn, on, off, toTurnOn, toTurnOff, onTurnedOn }: Setting) {
  const addToast = useToast();
  return usePromiseState(async (card: CardSettingsFragment) => {
    const wasOn = isOn(card);
    const changed = await change(wasOn ? off : on, card.id);
    if (!changed || isOn(changed) === wasOn) {
      addToast({ type: 'error', text: `We couldn’t ${wasOn ? toTurnOff : toTurnOn}. Please try again.` });
    } else if (!wasOn) onTurnedOn?.();
  });
}
