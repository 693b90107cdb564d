import { phone } from '../phone-panel/phone';

export async function copyText(text: string): Promise<void> {
  phone.set({ clipboard: text });
  // A browser may refuse to write to its clipboard, for example while the window is in the background.
  await navigator.clipboard?.writeText(text).catch(() => {});
}
