import { captureMessage } from '@/core/platform/crash-reporter';
import { canOpenUrl, openUrl } from '@/core/platform/links';
import { LINKING_PREFIXES, tryOpenDeepLink } from './links';

/** Pages, messages and calls. Other schemes make other apps act, or run scripts. */
const SAFE_SCHEME = /^(https?|mailto|tel):/i;

const isOwn = (address: string) =>
  LINKING_PREFIXES.some((prefix) => {
    // A host may be the beginning of somebody else's.
    const isWhole = prefix.endsWith('/') || /^($|[/?#])/.test(address.slice(prefix.length));
    return isWhole && address.toLowerCase().startsWith(prefix);
  });

/**
 * Opens an address that comes from a card, an article or a page, and decides what such an address may do: the app's
 * own links stay inside the app, web pages, e-mails and calls go to the phone, and everything else is refused.
 * Resolves to false if nothing opens it.
 */
export async function openAddress(address: string): Promise<boolean> {
  if (isOwn(address)) {
    tryOpenDeepLink(address);
    return true;
  }
  // What follows may say who the customer is.
  const [beginning] = address.split(/[?#]/, 1);
  if (!SAFE_SCHEME.test(address)) {
    captureMessage(`An address was refused: ${beginning}`);
    return false;
  }
  if (!(await canOpenUrl(address).catch(() => false))) return false;
  // The phone's own error quotes the whole address.
  await openUrl(address).catch(() => console.warn('Can not open URL', beginning));
  return true;
}
