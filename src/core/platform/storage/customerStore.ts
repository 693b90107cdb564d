import { keyValueStore } from '.';

/**
 * What the phone keeps for the customer who is logged in. The log-out clears it, whatever has loaded by then: whoever
 * leaves at the lock screen has seen nothing of the app since its start.
 */
export const customerStore = () => keyValueStore('customer-store', { encrypted: true });
