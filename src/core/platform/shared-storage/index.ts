import { keyValueStore } from '../storage';

/** What the phone's wallet extension may read of the session. */
export const sharedStore = () => keyValueStore('group-store', { encrypted: true, shared: true });
