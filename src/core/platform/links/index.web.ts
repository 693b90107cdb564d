import { buildSettings } from '@/core/buildSettings';
import { deviceInfo } from '../device';
import { phone } from '../phone-panel/phone';

const isOwn = (url: string) =>
  /^(larkspire|qv):/i.test(url) || url.startsWith(`https://${buildSettings.linkHost}/`);

/** Schemes for which the played phone has an app. */
const KNOWN = /^(https?|mailto|market|itms-apps):/i;

/** The played phone also has a bank's app. Phones open it, but don't tell the app that they can. */
const BANK = /^bank:/i;

const noteOpened = (what: string) => phone.set({ opened: [...phone.state.opened, what] });

/** Kept from the start, since the address changes with the screens. */
const firstAddress = location.pathname + location.search;

/** The page's first address as a link into the app, unless it was the start page. */
export const getInitialUrl = async (): Promise<string | null> =>
  firstAddress.startsWith('/?') || firstAddress === '/' ? null : `larkspire:/${firstAddress}`;

/** Listens for links that open the running app. Returns the unsubscribe function. */
export const subscribeToUrls = (listener: (url: string) => void) => phone.on('link', listener);

export async function canOpenUrl(url: string): Promise<boolean> {
  if (url.startsWith('tel:')) return !phone.state.isDiallerMissing;
  if (/^(market|itms-apps):/i.test(url) && phone.state.isStoreMissing) return false;
  return isOwn(url) || KNOWN.test(url);
}

/** Opens an address in the browser, the dialler or another app. Rejects if no app opens it. */
export async function openUrl(url: string): Promise<void> {
  if (!BANK.test(url) && !(await canOpenUrl(url))) throw new Error('No app opens this address');
  if (isOwn(url)) {
    phone.emit('link', url);
    return;
  }
  if (url.startsWith('tel:')) phone.set({ lastDialled: decodeURIComponent(url.slice(4)) });
  noteOpened(url);
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
}

export const openAppSettings = async (): Promise<void> => noteOpened('settings');

/** Opens the store page of this app, or of another Android app. Rejects if neither the store nor a browser opens it. */
export const openStorePage = (androidApp = deviceInfo.bundleId): Promise<void> =>
  openUrl(phone.state.os === 'ios' ? 'itms-apps://app' : `market://details?id=${androidApp}`);

/** Opens the inbox of the phone's e-mail app. Rejects if there is none. */
export async function openInbox(): Promise<void> {
  if (phone.state.isInboxMissing) throw new Error('The phone has no e-mail app');
  noteOpened('inbox');
}
