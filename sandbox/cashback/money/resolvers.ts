import type { Resolvers } from '../../core/service';

export const moneyResolvers: Resolvers = {};
