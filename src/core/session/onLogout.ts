import { captureException } from '@/core/crash';

const resets = new Set<() => void>();
let session = 0;

/** Enters what a log-out has to empty. Whoever keeps something of the customer's in memory does this. */
export function onLogout(reset: () => void) {
  resets.add(reset);
}

/** Grows at every log-out. An answer to a question of an earlier session is recognised by it, and dropped. */
export const getSession = () => session;

export function runLogoutResets() {
  session += 1;
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      captureException(error, { tags: { namespace: 'auth' } });
    }
  }
}
