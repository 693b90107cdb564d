import type { GraphQLContext, Resolvers } from '../core/service';
import { pushSettings } from './data';

const switchPush =
  (enabled: boolean) =>
  (_: unknown, __: unknown, { world, customer }: GraphQLContext) =>
    (pushSettings(world, customer).preferences = { enabled, changedAt: world.now().toISOString() });

export const settingsResolvers: Resolvers = {
  Account: {
    pushNotificationsPreferences: (_, __, { world, customer }) => pushSettings(world, customer).preferences,
  },
  Mutation: {
    registerPushNotificationsToken: (_, { token }, { world, customer }) => {
      pushSettings(world, customer).tokens.add(token);
      return true;
    },
    enableAccountPushNotifications: switchPush(true),
    disableAccountPushNotifications: switchPush(false),
  },
};
