import { keyValueStore } from '../storage';

/** The part of the session that the phone's wallet extension can read. */
export const sharedStore = () => keyValueStore('group-store', { encrypted: true, shared: true });
