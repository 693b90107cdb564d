import { createHash, randomBytes } from 'node:crypto';
import type { Customer } from '../customers';
import { sharedData, type World } from '../core/world';

export type Session = {
  customer: Customer;
  /** What some operations ask for first. */
  hasEnteredCode?: boolean;
};
/** `refreshToken` was given out with it. */
type AccessToken = { session: Session; expiresAt: Date; refreshToken: string };
type Code = { customer: Customer; challenge: string; clientId: string; expiresAt: Date };

const CODE_LIFE = 60_000;

/** How long an access token lives, in seconds; short, so that refreshing is part of daily life. */
const tokenLife = () => Number(process.env.SANDBOX_TOKEN_LIFE ?? 600) * 1000;

export const tokenOf = (request: Request) =>
  request.headers.get('authorization')?.replace(/^Bearer /i, '') ?? '';

const secret = () => randomBytes(24).toString('hex');

/** Who is logged in, with the codes and tokens that were given out. */
export const sessions = sharedData((world: World) => {
  const codes = new Map<string, Code>();
  const accessTokens = new Map<string, AccessToken>();
  const refreshTokens = new Map<string, Session>();

  const issue = (session: Session) => {
    const tokens = {
      access_token: secret(),
      refresh_token: secret(),
      token_type: 'Bearer',
      expires_in: tokenLife() / 1000,
    };
    const expiresAt = new Date(world.now().getTime() + tokenLife());
    accessTokens.set(tokens.access_token, { session, expiresAt, refreshToken: tokens.refresh_token });
    refreshTokens.set(tokens.refresh_token, session);
    return tokens;
  };

  const end = (session: Session) => {
    for (const [token, holder] of accessTokens) if (holder.session === session) accessTokens.delete(token);
    for (const [token, holder] of refreshTokens) if (holder === session) refreshTokens.delete(token);
  };

  /**
   * An old refresh token goes on working until a successor is used, so that a lost answer doesn't cost the customer
   * their session.
   */
  const endOlderThan = (refreshToken: string, session: Session) => {
    // An access token may outlive the refresh token that came with it.
    if (!refreshTokens.has(refreshToken)) return;
    for (const [token, holder] of refreshTokens) {
      if (token === refreshToken) break;
      if (holder === session) refreshTokens.delete(token);
    }
  };

  const sessionOf = (token: string) => accessTokens.get(token)?.session ?? refreshTokens.get(token);

  const accessTokenOf = (request: Request) => {
    const found = accessTokens.get(tokenOf(request));
    if (!found || found.expiresAt <= world.now()) return undefined;
    endOlderThan(found.refreshToken, found.session);
    return found;
  };

  return {
    issueCode(customer: Customer, challenge: string, clientId: string) {
      const code = secret();
      codes.set(code, {
        customer,
        challenge,
        clientId,
        expiresAt: new Date(world.now().getTime() + CODE_LIFE),
      });
      return code;
    },

    /** A code buys tokens once, for whoever knows the verifier behind its challenge. */
    redeemCode(code: string, verifier: string, clientId: string) {
      const found = codes.get(code);
      codes.delete(code);
      if (!found || found.clientId !== clientId || found.expiresAt < world.now()) return undefined;
      if (createHash('sha256').update(verifier).digest('hex') !== found.challenge) return undefined;
      return issue({ customer: found.customer });
    },

    /** Tokens for a customer without the login page, for tests. */
    logIn: (customer: Customer) => issue({ customer }),

    refresh(refreshToken: string) {
      const session = refreshTokens.get(refreshToken);
      if (!session) return undefined;
      endOlderThan(refreshToken, session);
      return issue(session);
    },

    /** More tokens for a session that goes on, with what it may do now. */
    renew: issue,

    /** What a request was let in by, as long as it is good. */
    accessTokenOf,

    /** The session in whose name a request comes. */
    of: (request: Request) => accessTokenOf(request)?.session,

    /** Everybody who is logged in on some phone. */
    customers: () => [...refreshTokens.values()].map(({ customer }) => customer),

    /** Whose token this is, also if it has expired, as long as the session lasts. */
    ownerOf: (token: string) => sessionOf(token)?.customer,

    endByToken(token: string) {
      const session = sessionOf(token);
      if (session) end(session);
    },

    /** Makes every access token old, as time would. */
    expireAll() {
      for (const token of accessTokens.values()) token.expiresAt = new Date(0);
    },

    /** Refuses every refresh token from now on. */
    revokeAll() {
      accessTokens.clear();
      refreshTokens.clear();
    },
  };
});
