import { settings } from '@/core/settings';
import { deviceInfo } from '../device';
import { phone } from '../phone-panel/phone';

const isOwn = (url: string) =>
  /^(larkspire|qv):/i.test(url) || url.startsWith(`https://${settings.linkHost}/`);

/** What the phone has an app for. */
const KNOWN = /^(https?|mailto|market|itms-apps):/i;

const noteOpened = (what: string) => phone.set({ opened: [...phone.state.opened, what] });

/** It changes with the screens. */
const firstAddress = location.pathname + location.search;

/** The address at which the page was opened as a link into the app, unless it was the front door. */
export const getInitialUrl = async (): Promise<string | null> =>
  firstAddress.startsWith('/?') || firstAddress === '/' ? null : `larkspire:/${firstAddress}`;

/** Hears of links that reach the running app. Returns the way out. */
export const subscribeToUrls = (listener: (url: string) => void) => phone.on('link', listener);

export async function canOpenUrl(url: string): Promise<boolean> {
  if (url.startsWith('tel:')) return !phone.state.isDiallerMissing;
  if (/^(market|itms-apps):/i.test(url) && phone.state.isStoreMissing) return false;
  return isOwn(url) || KNOWN.test(url);
}

/** Hands an address to the phone: a browser, the dialler, another app. Fails when none takes it. */
export async function openUrl(url: string): Promise<void> {
  if (!(await canOpenUrl(url))) throw new Error('No app opens this address');
  if (isOwn(url)) {
    phone.emit('link', url);
    return;
  }
  if (url.startsWith('tel:')) phone.set({ lastDialled: decodeURIComponent(url.slice(4)) });
  noteOpened(url);
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
}

export const openAppSettings = async (): Promise<void> => noteOpened('settings');

/** The app's own page in the phone's store, or that of another Android app. Fails when neither store nor browser opens. */
export const openStorePage = (androidApp = deviceInfo.bundleId): Promise<void> =>
  openUrl(phone.state.os === 'ios' ? 'itms-apps://app' : `market://details?id=${androidApp}`);

/** The phone's e-mail app, where the customer reads. Fails when there is none. */
export async function openInbox(): Promise<void> {
  if (phone.state.isInboxMissing) throw new Error('The phone has no e-mail app');
  noteOpened('inbox');
}
