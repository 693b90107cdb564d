import { randomBytes } from 'node:crypto';
import { setTimeout } from 'node:timers';
import type { Customer } from '../../customers';
import { ApiError } from '../../core/graphql';
import { customerData, sharedData, type World } from '../../core/world';
import { pushTo } from '../../phone/messages';
import { cardAccount, type Identity } from '../data';

/** How long the check of a photo takes. */
const JUDGING_TIME = 15_000;
const TOKEN_LIFE = 15 * 60_000;

type Judgement = 'accepted' | 'unreadable' | 'refused';

/** The latest photo, until a check starts. */
const photos = customerData(() => ({ latest: undefined as string | undefined }));

const tokens = sharedData(() => new Map<string, { customer: Customer; expiresAt: Date }>());

/** Issues a token with which the app uploads photos for the customer. */
export function issueToken(world: World, customer: Customer) {
  const token = randomBytes(24).toString('hex');
  tokens(world).set(token, { customer, expiresAt: new Date(world.now().getTime() + TOKEN_LIFE) });
  return token;
}

/** Stores a photo. Returns false if it is empty or the token isn't valid. */
export function receivePhoto(world: World, token: string, photo: string) {
  const found = tokens(world).get(token);
  if (!found || found.expiresAt < world.now() || photo === '') return false;
  photos(world, found.customer).latest = photo;
  return true;
}

const findings: Record<Judgement, { identity: Identity; title: string; body: string }> = {
  accepted: {
    identity: { kycStatus: 'CDD', neededCheck: 'UNKNOWN', reason: 'UNKNOWN' },
    title: 'Thank you, we know who you are',
    body: 'Your Cashback Card is on its way.',
  },
  unreadable: {
    identity: { kycStatus: 'SDD', neededCheck: 'DOCUMENT_CHECK', reason: 'CHECK_FAILED_NEEDS_REUPLOAD' },
    title: 'We need another photo of your ID',
    body: "We couldn't read the last one. Tap to take it again.",
  },
  refused: {
    identity: { kycStatus: 'SDD', neededCheck: 'DOCUMENT_CHECK', reason: 'CHECK_FAILED_PERMANENTLY' },
    title: 'About your Cashback Card',
    body: 'Tap to read how your ID check went.',
  },
};

/** The demo's bad photos contain the word "blurred" or "forged". All others are accepted. */
const judgementOf = (photo: string): Judgement =>
  photo.includes('blurred') ? 'unreadable' : photo.includes('forged') ? 'refused' : 'accepted';

/** Ends a check. Cards that waited for it are sent if it was accepted, and cancelled if it was refused. */
export function judge(world: World, customer: Customer, judgement: Judgement) {
  const account = cardAccount(world, customer);
  const { identity, title, body } = findings[judgement];
  account.identity = { ...identity };
  for (const card of account.wallets.flatMap(({ cards }) => cards)) {
    if (card.status !== 'IN_PROVISIONING' || judgement === 'unreadable') continue;
    card.status = judgement === 'accepted' ? 'INACTIVE' : 'CANCELLED';
  }
  pushTo(world, customer, {
    notification: { title, body },
    data: {
      link:
        judgement === 'accepted' ? 'larkspire://cashback/wallets' : 'larkspire://cashback/id-verification',
    },
  });
}

/** Starts the check of the latest photo. */
export function startCheck(world: World, customer: Customer) {
  const { identity } = cardAccount(world, customer);
  const photo = photos(world, customer).latest;
  // The app repeats a request whose response was lost.
  if (identity.reason === 'AWAITING_RESULT') return true;
  if (!photo) throw new ApiError('There are no photos', 'BAD_USER_INPUT');
  photos(world, customer).latest = undefined;
  cardAccount(world, customer).identity = {
    ...identity,
    neededCheck: 'DOCUMENT_CHECK',
    reason: 'AWAITING_RESULT',
  };
  setTimeout(() => judge(world, customer, judgementOf(photo)), JUDGING_TIME).unref();
  return true;
}
