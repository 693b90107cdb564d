import { createHash, randomBytes } from 'node:crypto';
import type { Customer } from '../customers';
import { sharedData, type World } from '../core/world';

export type Session = {
  customer: Customer;
  /** The customer has entered a one-time code, which some operations need. */
  hasEnteredCode?: boolean;
};
/** `refreshToken` is the one that was issued together with the access token. */
type AccessToken = { session: Session; expiresAt: Date; refreshToken: string };
type Code = { customer: Customer; challenge: string; clientId: string; expiresAt: Date };

const CODE_LIFE = 60_000;

/** The lifetime of an access token in milliseconds. It is short, so that the app often refreshes tokens. */
const tokenLife = () => Number(process.env.SANDBOX_TOKEN_LIFE ?? 600) * 1000;

export const tokenOf = (request: Request) =>
  request.headers.get('authorization')?.replace(/^Bearer /i, '') ?? '';

const secret = () => randomBytes(24).toString('hex');

/** All sessions, with their login codes and tokens. */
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
   * Deletes the session's refresh tokens before this one. They stay valid until a newer token is used, so that a lost
   * response doesn't log the customer out.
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

    /** Exchanges a login code for tokens, once, if the verifier fits the code's challenge. */
    redeemCode(code: string, verifier: string, clientId: string) {
      const found = codes.get(code);
      codes.delete(code);
      if (!found || found.clientId !== clientId || found.expiresAt < world.now()) return undefined;
      if (createHash('sha256').update(verifier).digest('hex') !== found.challenge) return undefined;
      return issue({ customer: found.customer });
    },

    /** Issues tokens without the login page, for tests. */
    logIn: (customer: Customer) => issue({ customer }),

    refresh(refreshToken: string) {
      const session = refreshTokens.get(refreshToken);
      if (!session) return undefined;
      endOlderThan(refreshToken, session);
      return issue(session);
    },

    /** Issues new tokens for an existing session. */
    renew: issue,

    /** A request's access token, if it is valid. */
    accessTokenOf,

    /** A request's session, if its access token is valid. */
    of: (request: Request) => accessTokenOf(request)?.session,

    /** The customers who are logged in. */
    customers: () => [...refreshTokens.values()].map(({ customer }) => customer),

    /** The customer of a token. It may have expired, but its session must not have ended. */
    ownerOf: (token: string) => sessionOf(token)?.customer,

    end,

    /** Expires all access tokens. Refresh tokens stay valid. */
    expireAll() {
      for (const token of accessTokens.values()) token.expiresAt = new Date(0);
    },

    /** Deletes all access and refresh tokens. */
    revokeAll() {
      accessTokens.clear();
      refreshTokens.clear();
    },
  };
});
