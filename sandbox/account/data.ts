import { customerData } from '../core/world';

/** Time until a new account is ready, from the customer's first query. */
const SETUP_MS = 60_000;

export const accountData = customerData((customer, world) => ({
  readyAt: new Date(world.now().getTime() + (customer.isNewAccount ? SETUP_MS : 0)),
}));
