/*
 * Runs the real Apollo client against a sandbox server and judges it mostly by the requests in the
 * sandbox's log. Faults make chosen requests fail, stall or lose their connection, which shows
 * when the client refreshes the token, repeats an operation or gives up. The client, its cache and
 * the store are shared by all tests, so each test logs in for itself if it needs a session, and a
 * logout follows it.
 */
import { gql } from '@apollo/client';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { sessions } from '@sandbox/identity/sessions';
import { RootNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { WhoAmIDocument } from '@/core/session/account/whoAmI.generated';
import { ResetPasswordDocument } from '@/auth/resetPassword/resetPassword.generated';
import { logout } from '@/core/session/logout';
import { accessTokenAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { client } from './client';

const sandbox = testSandbox();
/**
 * GraphQL requests are logged under their operation's name, and those without one under their
 * path, as are others such as "/token".
 */
const requests = (name: string) => sandbox.log.list().filter((entry) => entry.name === name);
/**
 * An expired session can still be refreshed. After `revokeAll`, used further down, the refresh is
 * refused too.
 */
const expire = () => sessions(sandbox.world).expireAll();

/**
 * Neither the cache nor deduplication may answer here, since the tests count requests. With
 * deduplication, ten calls at once would share a single one.
 */
const whoAmI = (context = {}) =>
  client.query({
    query: WhoAmIDocument,
    fetchPolicy: 'no-cache',
    context: { queryDeduplication: false, ...context },
  });
const resetPassword = () =>
  client.mutate({
    mutation: ResetPasswordDocument,
    variables: { accountNumber: '1', email: 'a@b.example' },
  });

beforeEach(() => jest.spyOn(console, 'log').mockReturnValue());
// The logout comes first, so it still runs with the test's mocks in place.
afterEach(async () => {
  await logout();
  jest.restoreAllMocks();
});

describe('an operation', () => {
  it('carries the access token, the app’s version and the operation’s name', async () => {
    const tokens = logIn(sandbox);
    await whoAmI();
    expect(requests('WhoAmI')).toMatchObject([
      {
        method: 'POST',
        path: '/graphql?operationName=WhoAmI',
        headers: {
          authorization: `Bearer ${tokens.access_token}`,
          'client-name': 'ZO Deveze',
          'client-version': expect.stringMatching(/^\S+ [\d.]+ \(\d+\)$/),
          'qv-client-name': expect.stringMatching(/^my-account-(android|ios)-app$/),
          'qv-client-version': expect.stringMatching(/^[\d.]+$/),
        },
      },
    ]);
    // This token is sent only on demand, by operations with `withCastleToken` in their context.
    expect(requests('WhoAmI')[0]?.headers).not.toHaveProperty('castle-token');
  });

  it('has an empty authorization header before the login, and without a name it goes to the plain address', async () => {
    await expect(
      client.query({
        query: gql`
          {
            whoAmI {
              token {
                expiresAt
              }
            }
          }
        `,
      }),
    ).rejects.toThrow('not logged in');
    expect(requests('/graphql')).toMatchObject([{ path: '/graphql', headers: { authorization: '' } }]);
    expect(requests('/token')).toHaveLength(0);
  });

  it('carries a new fraud-prevention token each time if it asks for one, and isn’t sent without it', async () => {
    logIn(sandbox);
    await whoAmI({ withCastleToken: true });
    await whoAmI({ withCastleToken: true });
    const tokens = requests('WhoAmI').map(({ headers }) => headers['castle-token']);
    // Missing tokens are filtered out first, so a size of 2 means that both requests had one and
    // that they differ.
    expect(new Set(tokens.filter(Boolean)).size).toBe(2);

    sandbox.faults.add({ path: '/fraud/tokens', kind: 'status' });
    await expect(whoAmI({ withCastleToken: true })).rejects.toThrow('Unable to create Castle request token');
    // Still the two from before: the third operation failed before it was sent.
    expect(requests('WhoAmI')).toHaveLength(2);
  });
});

describe('an expired token', () => {
  it('is refreshed once for all operations that it fails, however late their responses come', async () => {
    logIn(sandbox);
    expire();
    // Two of the responses come 300 ms late, so their failures can arrive when the refresh for the
    // others is already over. They must use its token and not ask for another.
    sandbox.faults.add({ operation: 'WhoAmI', kind: 'slow', ms: 300, after: 5, times: 2 });
    const answers = await Promise.all(Array.from({ length: 10 }, () => whoAmI()));
    expect(answers.map(({ data }) => data?.whoAmI.principal.customer?.accountID)).toEqual(
      Array(10).fill('acc-1001'),
    );
    expect(requests('/token')).toHaveLength(1);
    // Ten requests that failed, and one repetition of each.
    expect(requests('WhoAmI')).toHaveLength(20);
  });

  it('leads to the same request again, with another authorization header', async () => {
    logIn(sandbox);
    expire();
    await whoAmI({ withCastleToken: true, headers: { 'x-mine': '1' } });
    const [first, replay] = requests('WhoAmI').map(({ headers }) => headers);
    // All but the authorization is the same, so the repetition reuses the first fraud-prevention
    // token and keeps the caller's own header.
    expect(replay).toEqual({ ...first, authorization: `Bearer ${store.get(accessTokenAtom)}` });
    // Without this check, the comparison above would also pass if the token hadn't changed.
    expect(replay?.authorization).not.toBe(first?.authorization);
    expect(replay?.['castle-token']).toBeTruthy();
  });

  it('is refreshed also if the UNAUTHENTICATED error comes with HTTP status 401', async () => {
    logIn(sandbox);
    const errors = [{ message: 'No', extensions: { code: 'UNAUTHENTICATED' } }];
    const answer = globalThis.fetch;
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      // The request still goes to the sandbox, but its answer is dropped for one with status 401.
      // Later calls reach the real `fetch` again.
      await answer(...request);
      return Response.json({ errors }, { status: 401 });
    });
    expect((await whoAmI()).data?.whoAmI).toBeDefined();
    expect(requests('/token')).toHaveLength(1);
  });

  it('is refreshed only once: the second UNAUTHENTICATED error reaches the caller', async () => {
    logIn(sandbox);
    // The fault has no `times`, so it hits the repeated request as well.
    sandbox.faults.add({ operation: 'WhoAmI', kind: 'error', code: 'UNAUTHENTICATED', message: 'Still no' });
    await expect(whoAmI()).rejects.toThrow('Still no');
    expect(requests('/token')).toHaveLength(1);
    expect(requests('WhoAmI')).toHaveLength(2);
  });

  // Only the error's code counts. The first row has the word merely in its message, and the second
  // has status 401 without any GraphQL code.
  it.each([
    { name: 'another code', fault: { kind: 'error', code: 'FORBIDDEN', message: 'UNAUTHENTICATED' } },
    { name: 'an HTTP failure', fault: { kind: 'status', status: 401 } },
    { name: 'a lost connection', fault: { kind: 'drop' } },
  ])('isn’t refreshed after $name', async ({ fault }) => {
    logIn(sandbox);
    sandbox.faults.add({ operation: 'WhoAmI', ...fault });
    await expect(whoAmI()).rejects.toThrow();
    expect(requests('/token')).toHaveLength(0);
    expect(requests('WhoAmI')).toHaveLength(1);
  });

  // The screen opens only if the navigation is ready and the retry screen isn't the current one
  // already.
  it.each([
    { route: 'Dashboard', isReady: true, pushes: 1 },
    { route: 'SessionExpiredRetry', isReady: true, pushes: 0 },
    { route: 'Dashboard', isReady: false, pushes: 0 },
  ])('opens the retry screen once while the refresh fails: %j', async ({ route, isReady, pushes }) => {
    jest.spyOn(RootNavigation, 'isReady').mockReturnValue(isReady);
    jest.spyOn(RootNavigation, 'getCurrentRoute').mockReturnValue({ key: '', name: route });
    const push = jest.spyOn(RootNavigation, 'push').mockReturnValue();
    logIn(sandbox);
    expire();
    // Only the first attempt at a refresh is lost. A later one succeeds, so the query resolves in
    // all three rows, with or without the screen.
    sandbox.faults.add({ path: '/token', kind: 'drop', times: 1 });
    await expect(whoAmI()).resolves.toHaveProperty('data.whoAmI');
    expect(push.mock.calls).toEqual(Array(pushes).fill(['SessionExpiredRetry']));
  });

  it('isn’t refreshed while the screen of an expired session is open', async () => {
    jest.spyOn(RootNavigation, 'getCurrentRoute').mockReturnValue({ key: '', name: 'SessionExpiredExpired' });
    logIn(sandbox);
    // No refresh could succeed now, but with this screen open none is even tried, and the customer
    // stays logged in.
    sessions(sandbox.world).revokeAll();
    await expect(whoAmI()).rejects.toThrow();
    expect(requests('/token')).toHaveLength(0);
    expect(store.get(isLoggedInAtom)).toBe(true);
  });

  it('fails the operation when the identity service refuses the refresh', async () => {
    logIn(sandbox);
    sessions(sandbox.world).revokeAll();
    await expect(whoAmI()).rejects.toThrow();
    // A refusal is final, unlike the lost connection above, after which the refresh is tried
    // again.
    expect(requests('/token')).toHaveLength(1);
    // No screen can explain it here, so the customer is logged out.
    expect(store.get(isLoggedInAtom)).toBe(false);
  });
});

describe('logging out', () => {
  it('empties the cache and repeats no query', async () => {
    logIn(sandbox);
    // The subscription keeps the query active. Apollo repeats active queries when its store is
    // reset, so without a subscriber the test couldn't notice that.
    const watched = client.watchQuery({ query: WhoAmIDocument }).subscribe(() => {});
    await client.query({ query: WhoAmIDocument });
    expect(client.extract()).toHaveProperty('ROOT_QUERY.whoAmI');
    // From here on, the log shows only what the logout causes.
    sandbox.log.clear();
    await logout();
    await settled();
    expect(client.extract()).toEqual({});
    expect(requests('WhoAmI')).toHaveLength(0);
    watched.unsubscribe();
  });

  it('drops late responses, and the operations that wait for a refresh', async () => {
    logIn(sandbox);
    // Holds back both answers until the functions in `letGo` are called.
    const letGo = ['WhoAmI', '/token'].map((name) => sandbox.faults.hold(name));
    // The expectation is attached now and awaited at the end. Otherwise the rejection during the
    // logout would have no handler yet.
    const late = expect(client.query({ query: WhoAmIDocument })).rejects.toThrow();
    // This error starts the refresh whose answer is held back, so the mutation is left waiting for
    // it.
    sandbox.faults.add({ operation: 'ResetPassword', kind: 'error', code: 'UNAUTHENTICATED' });
    const waiting = expect(resetPassword()).rejects.toThrow('session ended');
    await settled();
    expect(requests('/token')).toHaveLength(1);
    await logout();
    // The new login comes before the release, so the old answers arrive in another customer
    // session. They must neither fill its cache nor replace its access token.
    const next = logIn(sandbox);
    for (const answer of letGo) answer();
    await late;
    await waiting;
    await settled();
    expect(client.extract()).toEqual({});
    expect(store.get(accessTokenAtom)).toBe(next.access_token);
    // The waiting mutation isn't repeated with the new session's token.
    expect(requests('ResetPassword')).toHaveLength(1);
  });
});

it('fails a request after the time limit, and sends the next one', async () => {
  // `restoreAllMocks` puts the usual limit back after the test.
  jest.replaceProperty(buildSettings, 'requestLimit', 50);
  logIn(sandbox);
  sandbox.faults.add({ operation: 'WhoAmI', kind: 'never', times: 1 });
  await expect(client.query({ query: WhoAmIDocument })).rejects.toThrow('No answer in time');
  // The same query again, with deduplication on. If the abandoned request still counted as under
  // way, this one would join it, and the log would show one request instead of two.
  await client.query({ query: WhoAmIDocument });
  expect(requests('WhoAmI')).toHaveLength(2);
});

it('fails if the response has neither data nor errors', async () => {
  // A mutation must not look successful when its response says nothing.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ data: null }));
  await expect(resetPassword()).rejects.toThrow('neither data nor errors');
});

it('merges what two queries fetch of a record without an id', async () => {
  logIn(sandbox);
  const customer = (field: string) =>
    client.query({ query: gql(`query Customer { whoAmI { principal { customer { ${field} } } } }`) });
  await customer('accountID');
  await customer('accountNumber');
  // With an empty log, the last expectation proves that the third query was answered from the
  // cache alone.
  sandbox.log.clear();
  const { data } = await client.query({
    query: gql`
      {
        whoAmI {
          principal {
            customer {
              accountID
              accountNumber
            }
          }
        }
      }
    `,
  });
  // Both fields are there because Customer is among the types whose fields get merged. If the
  // second response had replaced the first, accountID would be missing and the query would need
  // the network.
  expect(data).toMatchObject({
    whoAmI: { principal: { customer: { accountID: 'acc-1001', accountNumber: '40071234' } } },
  });
  expect(sandbox.log.list()).toHaveLength(0);
});

it('keeps what one query has loaded when another gets null for the group of fields', async () => {
  logIn(sandbox);
  const billing = (fields: string) => gql(`query Billing { customerBilling { ${fields} } }`);
  const method = billing('paymentDetails { paymentMethod }');
  const preferences = billing('billingPreferences { email }');
  // Asks for the preferences only, so a null in its response says nothing about the payment
  // method.
  const refetched = client.watchQuery({ query: preferences });
  refetched.subscribe(() => {});
  await settled();
  await client.query({ query: method });
  const { data } = await client.query({ query: method });

  // A function, since the body of a Response can be read only once and two requests need one.
  const nothing = () => Promise.resolve(Response.json({ data: { customerBilling: null } }));
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(nothing).mockImplementationOnce(nothing);
  // The stored group has paymentDetails, which this query doesn't ask for, so the null leaves the
  // group in place.
  await refetched.refetch();
  expect(client.readQuery({ query: method })).toEqual(data);
  // The arguments are part of the name under which the cache stores the field, so the null is kept
  // for the breakdown with id "1".
  const breakdown = billing('billBreakdown(id: "1") { changeReasons }');
  // The second null neither empties the cache nor leaves its own query without a result.
  expect((await client.query({ query: breakdown })).data).toMatchObject({
    customerBilling: { billBreakdown: null },
  });
  expect(client.readQuery({ query: method })).toEqual(data);

  // No other query has loaded these fields, so the newest response counts.
  const validation = gql(
    'query Validation { validateDirectDebit(input: { holder: "A", number: "1", sortCode: "2" }) { valid } }',
  );
  client.writeQuery({
    query: validation,
    data: { validateDirectDebit: { __typename: 'DirectDebitValidation', valid: true } },
  });
  // The stored object has no field besides `valid` and its type name, and this query asks for
  // `valid` itself. Nothing else is left to protect, so null replaces the object.
  client.writeQuery({ query: validation, data: { validateDirectDebit: null } });
  expect(client.readQuery({ query: validation })).toEqual({ validateDirectDebit: null });
});
