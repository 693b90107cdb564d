/*
 * Logs customers in with an authorization code, and guards the calls that need a session. The app
 * opens `authorize`, the form posts to `logIn`, and the redirect brings a code back to the app,
 * which exchanges it at `token`. Later calls carry the access token, which `withSession` turns
 * into a session for the handler. Sessions, one-time codes and contact details belong to the
 * world, so the handlers share them.
 */
import { json, type Call, type Service } from '../core/service';
import { contactData } from './contact';
import { loginPage } from './loginPage';
import { oneTimeCodes } from './oneTimeCodes';
import { type Session, sessions } from './sessions';
import { textMessagesPage } from './textMessagesPage';

/** The only client that may log customers in. */
const CLIENT_ID = 'qv-app';
const REDIRECT_URI = 'larkspire://login';

const refused = (error: string, description: string) =>
  json({ error, error_description: description }, { status: 400 });

/** Redirects to the app, with the outcome in the query. */
function backToApp(state: string, outcome: Record<string, string>) {
  // `state` comes last, so no outcome can replace it. The code 'abc' and the state 'x y' give
  // `?code=abc&state=x+y`.
  const target = `${REDIRECT_URI}?${new URLSearchParams({ ...outcome, state })}`;
  return new Response(null, { status: 302, headers: { location: target } });
}

function authorize({ url, world }: Call) {
  const wanted = url.searchParams;
  // A wrong client or redirect address is answered directly. Only after both checks do errors go
  // back to the app by redirect.
  if (wanted.get('client_id') !== CLIENT_ID) return refused('invalid_client', 'Unknown client');
  if (wanted.get('redirect_uri') !== REDIRECT_URI)
    return refused('invalid_request', 'Unknown redirect address');
  const state = wanted.get('state') ?? '';
  if (wanted.get('response_type') !== 'code') return backToApp(state, { error: 'unsupported_response_type' });
  // The challenge must be a SHA-256 digest written as 64 lowercase hex digits. The 43 characters
  // of a base64url digest don't pass.
  if (
    wanted.get('code_challenge_method') !== 'S256' ||
    !/^[0-9a-f]{64}$/.test(wanted.get('code_challenge') ?? '')
  ) {
    return backToApp(state, { error: 'invalid_request' });
  }
  return loginPage(world, wanted);
}

function logIn({ url, world, body }: Call) {
  const form = new URLSearchParams(body);
  // Spaces around the e-mail and its capitals don't matter, but the password must match exactly.
  const customer = world.customers.find((candidate) => {
    const { email, password } = contactData(world, candidate);
    return (
      email.toLowerCase() === form.get('email')?.trim().toLowerCase() && password === form.get('password')
    );
  });
  // The message doesn't tell which of the two was wrong. The page gets the same query again, so
  // the next try still has the challenge and the state.
  if (!customer)
    return loginPage(world, url.searchParams, "We don't recognise these details. Please try again.");
  // The challenge goes along with the code, and `token` later passes the app's verifier to
  // `redeemCode`.
  const code = sessions(world).issueCode(customer, url.searchParams.get('code_challenge') ?? '', CLIENT_ID);
  return backToApp(url.searchParams.get('state') ?? '', { code });
}

/** The token endpoint. Its parameters are in the query, and not in the body. */
function token({ url, world }: Call) {
  const given = (name: string) => url.searchParams.get(name) ?? '';
  if (given('client_id') !== CLIENT_ID) return refused('invalid_client', 'Unknown client');
  // The grants are functions so that only the requested one runs. Otherwise each request would try
  // to redeem a code and refresh a token at once.
  const grants: Record<string, () => object | undefined> = {
    // With a wrong redirect address, the code isn't redeemed at all, and the answer is
    // `invalid_grant`.
    authorization_code: () =>
      given('redirect_uri') === REDIRECT_URI
        ? sessions(world).redeemCode(given('code'), given('code_verifier'), given('client_id'))
        : undefined,
    refresh_token: () => sessions(world).refresh(given('refresh_token')),
  };
  const grant = grants[given('grant_type')];
  if (!grant) return refused('unsupported_grant_type', 'Unknown grant');
  const tokens = grant();
  return tokens
    ? json(tokens, { headers: { 'cache-control': 'no-store' } })
    : refused('invalid_grant', 'The grant is not valid');
}

/** Refuses requests without a valid access token. */
const withSession = (handle: (session: Session, call: Call) => Response) => (call: Call) => {
  // Handlers wrapped in this run only with a session, so they don't check for one themselves.
  const session = sessions(call.world).of(call.request);
  return session ? handle(session, call) : json({ error: 'invalid_token' }, { status: 401 });
};

const logOut = withSession((session, { world }) => {
  sessions(world).end(session);
  return json({ status: 'DONE' });
});

const issueCode = withSession((session, { world }) => {
  // `send` addresses its message to this number, so without one there is nowhere to send the code.
  if (!contactData(world, session.customer).mobile) return refused('no_mobile', 'There is no mobile number');
  oneTimeCodes(world).send(session);
  return json({ status: 'DONE' });
});

/** Returns new tokens for the right one-time code. */
const verifyCode = withSession((session, { world, body }) => {
  // The check changes state: a right code is used up, and a wrong one counts as a try. After five
  // wrong tries, the sixth gets 429 even with the right code, as long as that code hasn't expired
  // or been replaced.
  const outcome = oneTimeCodes(world).check(session, JSON.parse(body).code);
  if (outcome === 'wrong') return json({ error: 'wrong_code' }, { status: 422 });
  if (outcome === 'locked') return json({ error: 'too_many_attempts' }, { status: 429 });
  return json(sessions(world).renew(session), { headers: { 'cache-control': 'no-store' } });
});

/**
 * Only compares the password and leaves the session as it is.
 */
const validateCredentials = withSession(({ customer }, { world, body }) =>
  JSON.parse(body).password === contactData(world, customer).password
    ? json({ status: 'DONE' })
    : refused('invalid_credentials', 'The password is wrong'),
);

export const identity: Service = {
  name: 'identity',
  routes: [
    { path: '/authorize', method: 'GET', handle: authorize },
    { path: '/authorize', method: 'POST', handle: logIn },
    { path: '/token', method: 'POST', handle: token },
    { path: '/logout', method: 'POST', handle: logOut },
    { path: '/otp/issue', method: 'POST', handle: issueCode },
    { path: '/otp/verify', method: 'POST', handle: verifyCode },
    { path: '/validate/credentials', method: 'POST', handle: validateCredentials },
    { path: '/text-messages', handle: ({ world }) => textMessagesPage(world) },
  ],
};
