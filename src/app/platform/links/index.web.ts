import { settings } from '@/app/settings';
import { phone } from '../phone-panel/phone';

const isOwn = (url: string) =>
  /^(larkspire|qv):/i.test(url) || url.startsWith(`https://${settings.linkHost}/`);

/** What the phone has an app for. */
const KNOWN = /^(https?|tel|mailto|message|googlegmail|market|itms-apps):/i;

/** The page's own address, unless it was opened at its front door. */
export const getInitialUrl = async (): Promise<string | null> =>
  location.pathname === '/' ? null : location.href;

/** Hears of links that reach the running app. Returns the way out. */
export const subscribeToUrls = (listener: (url: string) => void) => phone.on('link', listener);

export async function canOpenUrl(url: string): Promise<boolean> {
  if (url.startsWith('tel:')) return phone.state.canDial;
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
  phone.set({ opened: [...phone.state.opened, url] });
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
}

export async function openAppSettings(): Promise<void> {
  phone.set({ opened: [...phone.state.opened, 'settings'] });
}
