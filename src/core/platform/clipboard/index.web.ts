import { phone } from '../phone-panel/phone';

export async function copyText(text: string): Promise<void> {
  phone.set({ clipboard: text });
  // A browser may refuse its own clipboard, such as while the window is behind another.
  await navigator.clipboard?.writeText(text).catch(() => {});
}
