import { requireOptionalNativeModule } from 'expo';

type Native = { elapsedRealtime: () => number };
const android = requireOptionalNativeModule<Native>('GoogleWalletActivityModule');

/**
 * Milliseconds since an arbitrary moment, to measure how long something takes. The customer can't set this clock, and it
 * goes on while the phone sleeps. Android's `performance.now` stops then.
 */
export const uptime = () => android?.elapsedRealtime() ?? performance.now();
