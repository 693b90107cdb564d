/*
 * Checks which addresses `withSession` gives the access token to, with the server addresses
 * replaced by fixed ones for each row.
 */
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { accessTokenAtom } from '@/core/session/state/auth';
import { withSession } from './ownServers';

// Without a second column, the address is expected back unchanged. In the row with the backslash,
// `URL` reads it as a slash, so the host is api.example and the rewritten text is returned.
test.each([
  ['https://api.example/bills/1.pdf', 'https://api.example/bills/1.pdf', true],
  ['https://files.example/1.pdf', 'https://files.example/1.pdf', true],
  ['https://api.example:8443/1.pdf', undefined, false],
  ['http://api.example/1.pdf', undefined, false],
  ['https://api.example.evil.example/1.pdf', undefined, false],
  ['https://api.example@evil.example/1.pdf', undefined, false],
  // Some URL parsers take the part after the @ for the host.
  ['https://api.example\\@evil.example/1.pdf', 'https://api.example/@evil.example/1.pdf', true],
  ['/bills/1.pdf', undefined, false],
])('%s is fetched from %s, with the session: %s', (address, url = address, isGiven) => {
  const addresses = buildSettings as Record<
    'graphqlUrl' | 'identityUrl' | 'accountWebUrl' | 'documentsUrl',
    string
  >;
  // Only the origin is compared, so the path `/graphql` doesn't matter, but another port or scheme
  // does.
  jest.replaceProperty(addresses, 'graphqlUrl', 'https://api.example/graphql');
  jest.replaceProperty(addresses, 'identityUrl', 'https://api.example');
  jest.replaceProperty(addresses, 'accountWebUrl', 'https://api.example');
  jest.replaceProperty(addresses, 'documentsUrl', 'https://files.example');
  store.set(accessTokenAtom, 'token-1');
  // Spreading `false` adds nothing, so a foreign address must come back without headers.
  expect(withSession(address)).toEqual({
    url,
    ...(isGiven && { headers: { authorization: 'Bearer token-1' } }),
  });
  jest.restoreAllMocks();
});
