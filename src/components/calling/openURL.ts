import { openAddress } from '@/core/navigation';
import { copyText } from '@/core/platform/clipboard';
import { showDialog } from '@/core/platform/dialog';

async function openOrCopy(url: string, copy: string, message: string) {
  if (await openAddress(url)) return;
  await copyText(copy);
  await showDialog({ title: message });
}

/** Opens an address outside the app. If the phone can't open it, the address is copied to the clipboard. */
export function openURL(
  url: string,
  textToCopy?: string,
  message = "We couldn't open this URL, so we copied it to your clipboard instead.",
): void {
  void openOrCopy(url, textToCopy || url, message);
}
