import { copyText } from '@/app/platform/clipboard';
import { showDialog } from '@/app/platform/dialog';
import { canOpenUrl, openUrl } from '@/app/platform/links';

/** Articles and cards bring addresses along, and some schemes make other apps act. */
const SAFE_SCHEME = /^(https?|tel|mailto|sms|qv|larkspire):/i;

const canOpen = (url: string) =>
  SAFE_SCHEME.test(url) ? canOpenUrl(url).catch(() => false) : Promise.resolve(false);

async function openOrCopy(url: string, copy: string, message: string) {
  if (await canOpen(url)) {
    await openUrl(url).catch((error: unknown) => console.warn('Can not open URL', url, error));
    return;
  }
  await copyText(copy);
  await showDialog({ title: message });
}

/** Opens an address outside the app. Where the phone can't, the customer finds it on the clipboard. */
export function openURL(
  url: string,
  textToCopy?: string,
  message = "We couldn't open this URL, so we copied it to your clipboard instead.",
): void {
  void openOrCopy(url, textToCopy || url, message);
}
