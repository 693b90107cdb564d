import { captureException } from '@/core/crash';

const resets = new Set<() => void>();
let session = 0;

/** Registers a function that runs at each log-out. All code that keeps customer data in memory clears it this way. */
export function onLogout(reset: () => void) {
  resets.add(reset);
}

/**
 * The number of log-outs. If it has changed during a request, the response belongs to an earlier session and is
 * dropped.
 */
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
