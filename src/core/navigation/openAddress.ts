import { captureMessage } from '@/core/platform/crash-reporter';
import { canOpenUrl, openUrl } from '@/core/platform/links';
import { LINKING_PREFIXES, tryOpenDeepLink } from './links';

/** Web pages, e-mails and calls. Other schemes can make other apps act, or run scripts. */
const SAFE_SCHEME = /^(https?|mailto|tel):/i;

const isOwn = (address: string) =>
  LINKING_PREFIXES.some((prefix) => {
    // Another site's host can begin like the app's link host.
    const isWhole = prefix.endsWith('/') || /^($|[/?#])/.test(address.slice(prefix.length));
    return isWhole && address.toLowerCase().startsWith(prefix);
  });

/**
 * Opens an address from a card, an article or a web page. The app's own links stay in the app, web pages, e-mails and
 * calls go to the phone, and all other addresses are refused. Resolves to false if nothing opens the address.
 */
export async function openAddress(given: string): Promise<boolean> {
  // Some phones dial a number only up to its first blank.
  const address = given.startsWith('tel:') ? given.replaceAll(/\s|%20/g, '') : given;
  if (isOwn(address)) {
    tryOpenDeepLink(address);
    return true;
  }
  // The query may identify the customer.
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
