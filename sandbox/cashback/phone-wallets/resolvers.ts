import type { Resolvers } from '../../core/service';

export const phoneWalletsResolvers: Resolvers = {};
