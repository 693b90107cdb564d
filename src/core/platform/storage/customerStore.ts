import { keyValueStore } from '.';

/**
 * The stored data of the logged-in customer. The log-out clears it, even if the code that wrote it hasn't loaded in
 * this run of the app, for example when the customer logs out on the lock screen.
 */
export const customerStore = () => keyValueStore('customer-store', { encrypted: true });
