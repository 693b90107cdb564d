import { captureMessage } from '@/core/crash';
import { openAddress } from '@/core/navigation';
import {
  fetchContentCards as askForCards,
  logCardClicked,
  logCardDismissed,
  logCardImpression,
  forgetMessagingCustomer,
  type ContentCard,
} from '@/core/platform/messaging';
import { onRecovery } from '@/core/recovery';
import { customerStore } from '@/core/platform/storage/customerStore';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import { accountAtom } from '@/core/session/state/account';

type Cards = { cards: readonly ContentCard[]; loading: boolean; hasError: boolean };

const nothingYet: Cards = { cards: [], loading: true, hasError: false };

/** The customer's cards, for everybody who shows some. The next start begins with the last ones. */
export const contentCardsAtom = atomWithPersistence('contentCards', nothingYet, customerStore());

const dismissed = new Set<string>();
/** Outlives a log-out: whoever logs in again has seen the card before. */
const seen = new Set<string>();
let latest = 0;

onLogout(() => {
  latest += 1;
  dismissed.clear();
  forgetMessagingCustomer();
  store.set(contentCardsAtom, nothingYet);
});

/** Asks for the cards as they are now. Those that are known stay meanwhile, and if the service fails. */
export async function fetchContentCards() {
  latest += 1;
  const request = latest;
  store.set(contentCardsAtom, (current) => (current.hasError ? nothingYet : current));
  try {
    const cards = await askForCards();
    if (request !== latest) return;
    store.set(contentCardsAtom, {
      cards: cards.filter(({ id, extras }) => extras && !dismissed.has(id)),
      loading: false,
      hasError: false,
    });
  } catch (error) {
    captureMessage('Error fetching Braze content cards', {
      tags: { namespace: 'Braze' },
      extra: { error: String(error) },
    });
    if (request !== latest) return;
    store.set(contentCardsAtom, (current) =>
      current.loading ? { cards: [], loading: false, hasError: true } : current,
    );
  }
}

onRecovery(() => {
  if (store.get(contentCardsAtom).hasError) void fetchContentCards();
});

/** A dismissed card is gone for good. */
export function dismissCard(id: string) {
  dismissed.add(id);
  logCardDismissed(id);
  store.set(contentCardsAtom, (current) => ({
    ...current,
    cards: current.cards.filter((card) => card.id !== id),
  }));
}

/** However often a card comes into a customer's view, it counts once while the app runs. */
export function logCardImpressionPerSession(id: string) {
  const { accountId } = store.get(accountAtom);
  const impression = `${accountId} ${id}`;
  if (seen.has(impression)) return;
  seen.add(impression);
  logCardImpression(id);
}

/** A card may bring a picture of its own for dark screens. */
export const pictureOf = ({ image, extras }: ContentCard, isDark: boolean) =>
  (isDark && extras.imageDark) || image;

export function pressCard({ id, url }: ContentCard) {
  logCardClicked(id);
  if (url) void openAddress(url);
}
