import { captureException } from '@/core/crash';
import { copySecretText, removeSecretText } from '@/core/platform/clipboard';
import { keyValueStore } from '@/core/platform/storage';
import { randomKey } from '@/core/randomKey';
import { onLogout } from '@/core/session/onLogout';
import { sha256 } from '@/core/session/tokens/sha256';

/** Milliseconds. */
const LIFE = 60_000;

/** The entry with the salt and hash of the copied secret. The next run of the app recognises the secret by it. */
const COPIED = 'copiedSecret';
const storage = () => keyValueStore('auth-store', { encrypted: true });

let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Empties the clipboard if it still holds the last copied secret. `isExpired` means that the secret's life is over, or
 * will soon be.
 */
export function removeCopiedSecret(isExpired: boolean) {
  clearTimeout(timer);
  const entry = storage().read(COPIED);
  if (!entry) return;
  const [salt, hash] = entry.split(' ');
  removeSecretText((text) => sha256(salt + text) === hash, isExpired).then(
    () => {
      // Another secret may have been copied meanwhile.
      if (storage().read(COPIED) === entry) storage().delete(COPIED);
    },
    (error) => captureException(error),
  );
}

onLogout(() => removeCopiedSecret(false));

/**
 * Copies a secret. After a minute and at the log-out, the clipboard is emptied if it still holds the secret. If the app
 * has ended by then, its next start does it.
 */
export function copySecret(text: string) {
  clearTimeout(timer);
  const salt = randomKey();
  storage().write(COPIED, `${salt} ${sha256(salt + text)}`);
  timer = setTimeout(() => removeCopiedSecret(true), LIFE);
  copySecretText(text, LIFE).catch((error) => captureException(error));
}
