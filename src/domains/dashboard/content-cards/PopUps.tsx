/*
 * Keeps the pop-up that is leaving on the screen until its sheet has had time to close, and only
 * then mounts the next one.
 */
import { useEffect, useState } from 'react';
import type { ContentCard } from '@/core/platform/messaging';
import { LEAVING } from '@/design-system/useCanShowSheet';
import { FullScreenPopUp } from './FullScreenPopUp';

/** Opens the cards one after another, in the given order. */
export function PopUps({ cards }: { cards: readonly ContentCard[] }) {
  const [next] = cards;
  // The card being drawn, which can lag behind `next`, the first of the list. With cards A and B,
  // dismissing A makes B `next` while A stays `shown` with `displayPopUp` false; after `LEAVING`
  // milliseconds B is shown. After the last card, `shown` becomes undefined and nothing is drawn.
  const [shown, setShown] = useState(next);
  useEffect(() => {
    if (next?.id === shown?.id) return;
    const timer = setTimeout(() => setShown(next), LEAVING);
    // If the list changes again during the wait, the old timer is dropped, so that an outdated
    // card can't open.
    return () => clearTimeout(timer);
  }, [next, shown]);
  return shown && <FullScreenPopUp key={shown.id} card={shown} displayPopUp={shown.id === next?.id} />;
}
