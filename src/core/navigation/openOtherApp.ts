import { deviceInfo } from '@/core/platform/device';
import { openUrl } from '@/core/platform/links';

/** Schemes of scripts, files and parts of pages. None of them is the address of an app. */
const NO_APP = ['javascript', 'data', 'file', 'content', 'intent', 'about', 'blob'];

/** The schemes of links into this app. iPhones add the app's identifier to them. */
const ownSchemes = () => ['larkspire', 'qv', 'applinks', deviceInfo.bundleId.toLowerCase()];

/**
 * Opens a page or app to which a payment leads, such as the customer's bank. Banks and shops choose their own schemes.
 * Resolves to false if nothing opens the address.
 */
export async function openOtherApp(address: string): Promise<boolean> {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1]?.toLowerCase();
  if (!scheme || [...NO_APP, ...ownSchemes()].includes(scheme)) return false;
  return openUrl(address).then(
    () => true,
    () => false,
  );
}

/**
 * Whether the page of a payment loads an address itself. The bank's app and links back to this app open outside, since web
 * views open only the schemes that `app.config.ts` lists.
 */
export function loadsInPage(address: string): boolean {
  if (/^(https?|about|blob|data):/i.test(address)) return true;
  const isOpen = /^qv:/i.test(address) ? openUrl(address).then(() => true) : openOtherApp(address);
  void isOpen
    .catch(() => false)
    .then((isThere) => isThere || console.warn('No app opens the address of a payment'));
  return false;
}
