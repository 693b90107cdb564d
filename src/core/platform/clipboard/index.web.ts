import { phone } from '../phone-panel/phone';

export async function copyText(text: string): Promise<void> {
  phone.set({ clipboard: text });
  // A browser may refuse to write to its clipboard, for example while the window is in the background.
  await navigator.clipboard?.writeText(text).catch(() => {});
}

export const copySecretText = (text: string, _life: number) => copyText(text);

/** Empties only the played phone's clipboard. The browser's own may hold another program's text by now. */
export async function removeSecretText(
  isSecret: (text: string) => boolean,
  _isExpired: boolean,
): Promise<void> {
  if (isSecret(phone.state.clipboard)) phone.set({ clipboard: '' });
}
