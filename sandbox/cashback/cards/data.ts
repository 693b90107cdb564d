import { randomBytes } from 'node:crypto';
import type { Customer } from '../../customers';
import { customerData, type World } from '../../core/world';
import type { Card } from '../data';

const DAY = 86_400_000;
/** How long a third party may read the account after the customer's consent. */
const ACCESS = 90 * DAY;
/** How long a request for consent stays open. */
const ANSWER_TIME = 5 * 60_000;

type Consent = { id: string; tppName: string; grantedAt: Date };
type Session = { id: string; tppName: string; expiresAt: Date; isAnswered: boolean };

export const consents = customerData((_, world) => ({
  active: ['Pocket Ledger', 'Harbour Money'].map((tppName, place): Consent => ({
    id: `consent-${place + 1}`,
    tppName,
    grantedAt: new Date(world.startedAt.getTime() - (place * 20 + 3) * DAY),
  })),
  sessions: [] as Session[],
}));

export const accessEnd = ({ grantedAt }: Consent) => new Date(grantedAt.getTime() + ACCESS);

/** Creates a third party's request to read the account. */
export function askForConsent(world: World, customer: Customer, tppName: string): Session {
  const session = {
    id: randomBytes(8).toString('hex'),
    tppName,
    expiresAt: new Date(world.now().getTime() + ANSWER_TIME),
    isAnswered: false,
  };
  consents(world, customer).sessions.push(session);
  return session;
}

/** Records the customer's decision. Returns false if the request has expired or was decided before. */
export function answer(world: World, customer: Customer, sessionId: string, isGranted: boolean) {
  const { active, sessions } = consents(world, customer);
  const session = sessions.find(({ id }) => id === sessionId);
  if (!session || session.isAnswered || session.expiresAt <= world.now()) return false;
  session.isAnswered = true;
  if (isGranted) active.unshift({ id: session.id, tppName: session.tppName, grantedAt: world.now() });
  return true;
}

/** The six digits on the sticker of a new card. */
export const activationCode = ({ number }: Card) =>
  String((Number(number.slice(6)) * 7919) % 1_000_000).padStart(6, '0');
