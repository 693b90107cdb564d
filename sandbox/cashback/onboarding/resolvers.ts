import type { Resolvers } from '../../core/service';

export const onboardingResolvers: Resolvers = {};
