import { atom } from 'jotai/vanilla';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import type { Identity } from './identityRules';

/** How long the supplier may take to say that a check has begun. */
const PATIENCE = 5 * 60_000;

type SentPhotos = {
  /** What the account said when they were taken. */
  state: string;
  sentAt: number;
  /** Somebody was asked to look at them. */
  hasCheck: boolean;
};

/** Photos that have arrived. Nobody is asked for them again, wherever they go meanwhile. */
export const sentPhotosAtom = atom<SentPhotos | undefined>(undefined);
onLogout(() => store.set(sentPhotosAtom, undefined));

const stateOf = (account: Identity) => JSON.stringify(account.needsKycChecks);

export const notePhotos = (account: Identity, hasCheck: boolean) =>
  store.set(sentPhotosAtom, { state: stateOf(account), sentAt: Date.now(), hasCheck });

/** The photos that the account's own answer doesn't know of yet. */
export const isAboutThese = (account: Identity, photos?: SentPhotos) =>
  photos !== undefined && photos.state === stateOf(account) && Date.now() - photos.sentAt < PATIENCE;

/** Once the account says something else, the photos have been taken note of. */
export function forgetKnownPhotos(account: Identity) {
  if (store.get(sentPhotosAtom)?.state !== stateOf(account)) store.set(sentPhotosAtom, undefined);
}
