import { customerData } from '../core/world';

/** How long it takes to set up a new account, from its first look at the app. */
const SETUP_MS = 60_000;

export const accountData = customerData((customer, world) => ({
  readyAt: new Date(world.now().getTime() + (customer.isNewAccount ? SETUP_MS : 0)),
}));
