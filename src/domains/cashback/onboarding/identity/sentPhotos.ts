import { atom } from 'jotai/vanilla';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import type { Identity } from './identityRules';

/** Milliseconds until the API has to know about a check that was requested. */
const PATIENCE = 5 * 60_000;

type SentPhotos = {
  /** The account's status when the photos were taken. */
  state: string;
  sentAt: number;
  /** The check of the photos was requested. */
  hasCheck: boolean;
};

/** Photos that were uploaded. The customer isn't asked for them again, even after leaving the screen. */
export const sentPhotosAtom = atom<SentPhotos | undefined>(undefined);
onLogout(() => store.set(sentPhotosAtom, undefined));

const stateOf = (account: Identity) => JSON.stringify(account.needsKycChecks);

export const notePhotos = (account: Identity, hasCheck: boolean) =>
  store.set(sentPhotosAtom, { state: stateOf(account), sentAt: Date.now(), hasCheck });

/** Whether the account still has the status from before these photos. */
export const isAboutThese = (account: Identity, photos?: SentPhotos) =>
  photos !== undefined && photos.state === stateOf(account) && Date.now() - photos.sentAt < PATIENCE;

/** Forgets the photos once the account has another status, since the API then knows about them. */
export function forgetKnownPhotos(account: Identity) {
  if (store.get(sentPhotosAtom)?.state !== stateOf(account)) store.set(sentPhotosAtom, undefined);
}
