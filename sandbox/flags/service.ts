/*
 * Answers a request for feature flags with one merged set of values for the customer it names.
 * Values from `setFlags` are kept in the world's shared data and merged again on each request, so
 * a change shows up the next time the app asks.
 */
import { json, type Service } from '../core/service';
import { sharedData, type World } from '../core/world';
import { sessions } from '../identity/sessions';
import { flagsForAll, flagsOf, powerCut, type Flags } from './data';

const chosenFlags = sharedData((): Flags => ({}));

/** Sets flags for everybody until the next reset. */
export const setFlags = (world: World, flags: Flags) => Object.assign(chosenFlags(world), flags);

/** Returns the flags of the customer whose account number is the context's `targetingKey`. */
export const flags: Service = {
  name: 'flags',
  routes: [
    {
      path: '/flags',
      method: 'POST',
      handle({ world, body }) {
        const { context } = JSON.parse(body) as { context: { targetingKey?: string } };
        // Before the login there may be no key. Then no customer matches, and the spread below
        // adds nothing for them.
        const customer = world.customers.find(({ accountNumber }) => accountNumber === context.targetingKey);
        const hasPowerCut = sessions(world)
          .customers()
          .some((loggedIn) => loggedIn.hasPowerCut);
        // The later a source stands, the more it counts. If `setFlags` sets
        // `cashback_google_wallet` to false, that wins over the true from `flagsOf`.
        const values = {
          ...flagsForAll,
          ...(hasPowerCut && powerCut),
          ...(customer && flagsOf(customer, world.startedAt)),
          ...chosenFlags(world),
        };
        const answers = Object.entries(values).map(([key, value]) => [key, { value, variant: 'a' }]);
        return json({ flags: Object.fromEntries(answers) });
      },
    },
  ],
};
