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

/** The one-time codes by session, and the text messages to all customers. */
export const oneTimeCodes = sharedData((world: World) => {
  const codes = new Map<Session, Code>();
  const textMessages: TextMessage[] = [];
  return {
    textMessages,

    /** Sends a new code, which replaces the one before. */
    send(session: Session) {
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      const now = world.now();
      codes.set(session, { code, expiresAt: new Date(now.getTime() + CODE_LIFE), wrongTries: 0 });
      const text = `${code} is your QV security code. Never share it, not even with us.`;
      textMessages.unshift({ to: contactData(world, session.customer).mobile, text, sentAt: now });
    },

    /** A code works once. Too many wrong tries lock it, so that it can't be guessed. */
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

/** Throws if the customer needs a one-time code and hasn't entered one in this session. */
export function requireCode({ customer, world, request }: GraphQLContext) {
  if (!customer.isAskedForCode || sessions(world).of(request)?.hasEnteredCode) return;
  throw new ApiError('SCA is required', 'FORBIDDEN');
}
