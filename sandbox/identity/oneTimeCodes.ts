import { randomInt } from 'node:crypto';
import { ApiError } from '../core/graphql';
import type { GraphQLContext } from '../core/service';
import { sharedData, type World } from '../core/world';
import { contactData } from './contact';
import { type Session, sessions } from './sessions';

const CODE_LIFE = 10 * 60_000;
const MAX_WRONG_TRIES = 5;

type Code = { code: string; expiresAt: Date; wrongTries: number };
type TextMessage = { to: string; text: string; sentAt: Date };

/** The codes that were sent out, and the phones that they went to. */
export const oneTimeCodes = sharedData((world: World) => {
  const codes = new Map<Session, Code>();
  const textMessages: TextMessage[] = [];
  return {
    textMessages,

    /** A new code takes the place of the one before. */
    send(session: Session) {
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      const now = world.now();
      codes.set(session, { code, expiresAt: new Date(now.getTime() + CODE_LIFE), wrongTries: 0 });
      const text = `${code} is your QV security code. Never share it, not even with us.`;
      textMessages.unshift({ to: contactData(world, session.customer).mobile, text, sentAt: now });
    },

    /** A code is good once. Too many wrong tries end it, so that nobody can try them all. */
    check(session: Session, given: string): 'accepted' | 'wrong' | 'locked' {
      const sent = codes.get(session);
      if (!sent || sent.expiresAt < world.now()) return 'wrong';
      if (sent.wrongTries >= MAX_WRONG_TRIES) return 'locked';
      if (sent.code !== given) {
        sent.wrongTries += 1;
        return 'wrong';
      }
      codes.delete(session);
      session.hasEnteredCode = true;
      return 'accepted';
    },
  };
});

/** Refuses an operation until the customers whom this concerns have entered a one-time code in this session. */
export function requireCode({ customer, world, request }: GraphQLContext) {
  if (!customer.isAskedForCode || sessions(world).of(request)?.hasEnteredCode) return;
  throw new ApiError('SCA is required', 'FORBIDDEN');
}
