/*
 * Records events per customer and tells whether one with a given name and origin has been recorded
 * before. The mutation appends to the customer's list and the query searches it, and both reach it
 * through the same account check.
 */
import { ApiError } from '../core/graphql';
import type { GraphQLContext, Resolvers } from '../core/service';
import { customerData } from '../core/world';

type Tracked = { accountNumber: string; name: string; origin: string };
type Tracking = Tracked & { recodedAt: { date: string } };

export const trackings = customerData((): Tracking[] => []);

/** Customers see and write their own records only. */
function ownTrackings({ accountNumber }: Tracked, { world, customer }: GraphQLContext) {
  // The account number comes from the request, so it is compared with the logged-in customer
  // before the list is read or changed.
  if (accountNumber !== customer.accountNumber) throw new ApiError('Not your account', 'FORBIDDEN');
  return trackings(world, customer);
}

export const feedbackResolvers: Resolvers = {
  Query: {
    getFirstCustomerTracking: (_, wanted: Tracked, context) => {
      // New records go to the end, so this finds the earliest one, even if the same event was
      // tracked again later.
      const first = ownTrackings(wanted, context).find(
        ({ name, origin }) => name === wanted.name && origin === wanted.origin,
      );
      if (!first) throw new ApiError('No such event was recorded', 'NOT_FOUND');
      return first;
    },
  },
  Mutation: {
    trackCustomer: (_, tracked: Tracked, context) => {
      const tracking = { ...tracked, recodedAt: { date: context.world.now().toISOString() } };
      ownTrackings(tracked, context).push(tracking);
      return tracking;
    },
  },
};
