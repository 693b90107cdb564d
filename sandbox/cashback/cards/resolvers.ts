import type { Resolvers } from '../../core/service';

export const cardsResolvers: Resolvers = {};
