import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { accessTokenAtom } from '@/core/session/state/auth';

/** The servers that may get the customer's tokens. Their addresses are fixed in the build, and https in a release. */
const servers = () => [
  buildSettings.graphqlUrl,
  buildSettings.identityUrl,
  buildSettings.accountWebUrl,
  buildSettings.documentsUrl,
  buildSettings.attachmentsUrl,
];

/**
 * The parsed address if it leads to one of the supplier's servers. Use this text and not the original: another URL
 * parser might find another host in that.
 */
export function ownAddress(address: string, among = servers()): string | undefined {
  try {
    const { origin, href } = new URL(address);
    return among.some((server) => new URL(server).origin === origin) ? href : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The address and headers for downloading or uploading a file. Only the supplier's own servers get the access token.
 */
export function withSession(
  address: string,
  accessToken = store.get(accessTokenAtom),
): { url: string; headers?: { authorization: string } } {
  const url = ownAddress(address);
  return url ? { url, headers: { authorization: `Bearer ${accessToken}` } } : { url: address };
}
