/*
 * Splits the stored content cards by the place in which they belong, and passes on the loading and
 * error state with them. A card whose type is none of the four places is in no list.
 */
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import type { ContentCard } from '@/core/platform/messaging';
import { contentCardsAtom } from './contentCards';

type Place = 'pop-up' | 'notification' | 'notification-centre' | 'suggested-action';

/** The cards for a place, by priority. Each card names its place and priority. */
function cardsFor(place: Place, cards: readonly ContentCard[]) {
  // Compares as numbers, so 2 comes before 10. A missing priority gives NaN, and the `|| 0` below
  // turns a NaN difference into a tie. The sort works on the filtered copy, so the stored list
  // keeps its order.
  const priority = ({ extras }: ContentCard) => Number(extras.priority);
  return cards
    .filter(({ extras }) => extras.type === place)
    .sort((left, right) => priority(left) - priority(right) || 0);
}

export function useBrazeContentCards() {
  const { cards, loading, hasError } = useAtomValue(contentCardsAtom);
  // The lists stay the same objects until the atom's values change, so effects and memos that
  // depend on them don't run at each render.
  return useMemo(
    () => ({
      popupCards: cardsFor('pop-up', cards),
      notificationCards: cardsFor('notification', cards),
      notificationCentreCards: cardsFor('notification-centre', cards),
      suggestedActionCards: cardsFor('suggested-action', cards),
      loading,
      hasError,
    }),
    [cards, loading, hasError],
  );
}
