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
import { balanceChangesAtom } from '@/core/state/balanceChanges';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import { accountAtom } from '@/core/session/state/account';

type Cards = { cards: readonly ContentCard[]; loading: boolean; hasError: boolean };

const nothingYet: Cards = { cards: [], loading: true, hasError: false };

/** The customer's content cards. They are stored, so that the next start can show them at once. */
export const contentCardsAtom = atomWithPersistence('contentCards', nothingYet, customerStore());

const dismissed = new Set<string>();
/** Kept at a log-out, since a customer who logs in again has already seen these cards. */
const seen = new Set<string>();
let latest = 0;

onLogout(() => {
  latest += 1;
  dismissed.clear();
  forgetMessagingCustomer();
  store.set(contentCardsAtom, nothingYet);
});

/** Loads the current cards. The old ones stay while it loads, and if it fails. */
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

// A message can name the balance.
store.sub(balanceChangesAtom, () => void fetchContentCards());

/** Removes a card for good. */
export function dismissCard(id: string) {
  dismissed.add(id);
  logCardDismissed(id);
  store.set(contentCardsAtom, (current) => ({
    ...current,
    cards: current.cards.filter((card) => card.id !== id),
  }));
}

/** Reports that the customer has seen a card, once until the app restarts. */
export function logCardImpressionPerSession(id: string) {
  const { accountId } = store.get(accountAtom);
  const impression = `${accountId} ${id}`;
  if (seen.has(impression)) return;
  seen.add(impression);
  logCardImpression(id);
}

/** Some cards have another picture for dark mode. */
export const pictureOf = ({ image, extras }: ContentCard, isDark: boolean) =>
  (isDark && extras.imageDark) || image;

export function pressCard({ id, url }: ContentCard) {
  logCardClicked(id);
  if (url) void openAddress(url);
}
