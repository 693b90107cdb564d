import type { Resolvers } from '../core/service';
import { customerServices, inGroup } from '../services/data';

export const cashbackResolvers: Resolvers = {
  Query: {
    cbcWallets: (_, __, { world, customer }) =>
      inGroup(customerServices(world, customer).services, 'cashback').map(({ id, status }) => ({
        id,
        status: status === 'LIVE' ? 'ACTIVE' : 'CLOSED',
      })),
  },
};
