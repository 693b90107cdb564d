import { loadDevMessages, loadErrorMessages } from '@apollo/client/dev';
import { createSandbox, type Sandbox } from '../../sandbox/core/sandbox';
import { sessions } from '../../sandbox/identity/sessions';
import { store } from '@/core/state/store';
import { accountAtom } from '@/core/session/state/account';
import { authStateAtom } from '@/core/session/state/auth';
import { watch } from './whatHappened';

type Options = { now?: string };

/** Sends all requests of a test file to a sandbox in the same process, which is reset before each test. */
export function testSandbox({ now }: Options = {}): Sandbox {
  const sandbox = createSandbox({ now });
  watch(sandbox);
  const networkFetch = globalThis.fetch;

  beforeAll(() => {
    // Without these, the errors of the GraphQL client have a number and no text.
    loadDevMessages();
    loadErrorMessages();
    globalThis.fetch = async (input, init) => {
      const request = new Request(input instanceof Request ? input : new URL(input, location.href), init);
      const answer = sandbox.handle(request);
      const aborted = new Promise<never>((_, reject) => {
        request.signal.addEventListener('abort', () => reject(request.signal.reason));
      });
      const response = await Promise.race([answer, aborted]);
      return response ?? new Response('Not found', { status: 404 });
    };
  });
  beforeEach(() => {
    sandbox.reset(now);
    sandbox.log.clear();
  });
  afterAll(() => {
    globalThis.fetch = networkFetch;
  });
  return sandbox;
}

/** Puts the app into the state after a login, without the login page. */
export function logIn({ world }: Sandbox, customer = world.customers[0]!) {
  const tokens = sessions(world).logIn(customer);
  store.set(authStateAtom, { accessToken: tokens.access_token, refreshToken: tokens.refresh_token });
  store.set(accountAtom, { accountId: customer.id, accountNumber: customer.accountNumber });
  return tokens;
}
