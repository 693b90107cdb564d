/*
 * Runs a login against the sandbox: the verifier goes hashed into the login page's address and in
 * plain text into the exchange of the code.
 */
import { testSandbox } from '@tests/support/sandbox';
import { fetchTokens } from './fetchTokens';
import { getAuthorizeURL, getCodeVerifier, getRefreshTokensURL } from './identity';

const sandbox = testSandbox();

/** Logs in on the login page, and returns the parameters of its redirect. */
async function logInOnPage(address: string) {
  const { email, password } = sandbox.world.customers[0]!;
  const page = await fetch(address, { method: 'POST', body: new URLSearchParams({ email, password }) });
  return new URL(page.headers.get('location')!).searchParams;
}

it('exchanges the login page’s code and the code verifier for tokens', async () => {
  const verifier = getCodeVerifier();
  // 64 random bytes become one base-36 character each, so the verifier has 64 characters, within
  // the 43 to 128 allowed.
  expect(verifier).toMatch(/^[\w.~-]{43,128}$/);
  expect(getCodeVerifier()).toBe(verifier);
  const address = getAuthorizeURL(verifier, '1.0.0');
  expect(address.split('?')[1]).toMatch(
    /^client_id=qv-app&redirect_uri=larkspire%3A%2F%2Flogin&response_type=code&state=1.0.0&code_challenge=[0-9a-f]{64}&code_challenge_method=S256$/,
  );

  const answer = await logInOnPage(address);
  expect(answer.get('state')).toBe('1.0.0');
  const tokens = await fetchTokens(answer.get('code')!, verifier);
  expect(tokens).toEqual({ accessToken: expect.any(String), refreshToken: expect.any(String) });
  expect(getRefreshTokensURL(tokens.refreshToken!)).toMatch(
    /\/token\?client_id=qv-app&grant_type=refresh_token&refresh_token=\w+$/,
  );
  // `fetchTokens` forgets the verifier before it sends the request, so the next login attempt
  // draws a new one.
  expect(getCodeVerifier()).not.toBe(verifier);
});

it('gets no tokens with a wrong code verifier', async () => {
  const answer = await logInOnPage(getAuthorizeURL(getCodeVerifier(), ''));
  // The digest of this text differs from the challenge in the address. The service answers 400,
  // which `fetcher` turns into this message.
  await expect(fetchTokens(answer.get('code')!, 'guessed')).rejects.toThrow('BAD_REQUEST');
});
