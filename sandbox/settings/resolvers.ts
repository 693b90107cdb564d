/*
 * Reads and writes a customer's settings for meter reading reminders, paperless bills and push
 * notifications. The mutations change the per-customer objects from `preferences` and
 * `pushSettings`, and the query fields read the same objects, so a change shows in the next query.
 * The contact changes join the same Mutation type.
 */
import type { GraphQLContext, Resolvers } from '../core/service';
import { contactChanges } from './contactChanges';
import { preferences, pushSettings } from './data';

/**
 * The assignment is also the return value, so the mutation answers with the object it has just
 * stored, the same one that `pushNotificationsPreferences` reads. Until one of the two switches
 * has run, that field is undefined. The time comes from the world's clock, not from the system's.
 */
const switchPush =
  (enabled: boolean) =>
  (_: unknown, __: unknown, { world, customer }: GraphQLContext) =>
    (pushSettings(world, customer).preferences = { enabled, changedAt: world.now().toISOString() });

export const settingsResolvers: Resolvers = {
  DigitalSupport: {
    meterReadingReminderPreferences: (_, __, { world, customer }) =>
      preferences(world, customer).readingReminders,
  },
  CustomerBillingQuery: {
    // One stored boolean stands behind the `email` field. It starts as true except for the account
    // `acc-1009`, which gives one customer with paper bills.
    billingPreferences: (_, __, { world, customer }) => ({
      email: preferences(world, customer).hasPaperlessBills,
    }),
  },
  Account: {
    pushNotificationsPreferences: (_, __, { world, customer }) => pushSettings(world, customer).preferences,
  },
  Mutation: {
    ...contactChanges,
    updateMeterReadingReminderPreferences: (_, given, { world, customer }) => {
      preferences(world, customer).readingReminders = given.preferences;
      return true;
    },
    setBillingCommunicationPreference: (_, { preference }, { world, customer }) => {
      // Only this exact string turns paperless bills on; with any other value they're off.
      preferences(world, customer).hasPaperlessBills =
        preference === 'BILLING_COMMUNICATION_PREFERENCE_EMAIL';
      return true;
    },
    registerPushNotificationsToken: (_, { token }, { world, customer }) => {
      // `tokens` is a Set, so a phone that registers the same token again adds no second entry.
      pushSettings(world, customer).tokens.add(token);
      return true;
    },
    enableAccountPushNotifications: switchPush(true),
    disableAccountPushNotifications: switchPush(false),
  },
};
