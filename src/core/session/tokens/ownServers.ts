import { settings } from '@/core/settings';
import { store } from '@/core/state/store';
import { accessTokenAtom } from '@/core/session/state/auth';

/** All that may learn the customer's tokens. Their addresses are fixed when the app is built, and safe in a release. */
const servers = () => [
  settings.graphqlUrl,
  settings.identityUrl,
  settings.accountWebUrl,
  settings.documentsUrl,
  settings.attachmentsUrl,
];

/**
 * An address as it was understood here, if it leads to one of the supplier's servers. Use this very one: another
 * reader might take the text for another place.
 */
export function ownAddress(address: string, among = servers()): string | undefined {
  try {
    const { origin, href } = new URL(address);
    return among.some((server) => new URL(server).origin === origin) ? href : undefined;
  } catch {
    return undefined;
  }
}

/** What it takes to fetch or send a file. The session goes with it to the supplier's own servers alone. */
export function withSession(
  address: string,
  accessToken = store.get(accessTokenAtom),
): { url: string; headers?: { authorization: string } } {
  const url = ownAddress(address);
  return url ? { url, headers: { authorization: `Bearer ${accessToken}` } } : { url: address };
}
