import type { Resolvers } from '../../core/service';

export const rewardsResolvers: Resolvers = {};
