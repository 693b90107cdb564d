import { captureException } from '@/core/crash';
import { copySecretText, removeSecretText } from '@/core/platform/clipboard';
import { onLogout } from '@/core/session/onLogout';

/** Milliseconds. */
const LIFE = 60_000;

let copied: string | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function forget(isExpired: boolean) {
  clearTimeout(timer);
  if (copied !== undefined) removeSecretText(copied, isExpired).catch((error) => captureException(error));
  copied = undefined;
}

onLogout(() => forget(false));

/** Copies a secret. After a minute and at the log-out, the clipboard is emptied if it still holds the secret. */
export function copySecret(text: string) {
  clearTimeout(timer);
  copied = text;
  timer = setTimeout(() => forget(true), LIFE);
  copySecretText(text, LIFE).catch((error) => captureException(error));
}
