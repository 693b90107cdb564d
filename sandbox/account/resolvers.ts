/*
 * Answers who is logged in, hands out the account record and checks the details given for a
 * password reset. The identity query needs only a session, while the account query also needs a
 * one-time code and a finished setup. The reset mutation uses no session and searches all
 * customers.
 */
import { ApiError } from '../core/graphql';
import type { Resolvers } from '../core/service';
import { contactData } from '../identity/contact';
import { requireCode } from '../identity/oneTimeCodes';
import { accountData } from './data';

export const accountResolvers: Resolvers = {
  Query: {
    whoAmI: (_, __, { customer, session, world }) => {
      const { email, pendingEmail } = contactData(world, customer);
      return {
        token: { expiresAt: session.expiresAt.toISOString() },
        principal: {
          customer: {
            accountID: customer.id,
            accountNumber: customer.accountNumber,
            accountEmail: email,
            accountEmailPendingVerificationInfo: pendingEmail && {
              pendingEmail: pendingEmail.address,
              emailLinkExpired: pendingEmail.isExpired,
            },
          },
        },
      };
    },
    account: (_, __, context) => {
      const { customer, world } = context;
      // A missing code is reported before an unfinished setup, because requireCode comes first.
      requireCode(context);
      if (accountData(world, customer).readyAt > world.now()) throw new ApiError('AccountProcessing');
      return { ...customer, accountID: customer.id };
    },
  },
  Mutation: {
    startPasswordReset: (_, { accountNumber, email }, { world }) => {
      // Only the given address is lower-cased, so stored addresses must be in lower case to match.
      const known = world.customers.some(
        (customer) => customer.accountNumber === accountNumber && customer.email === email.toLowerCase(),
      );
      if (!known) throw new ApiError('Entity not found by auth-provider', 'NOT_FOUND');
      return { status: 'DONE' };
    },
  },
};
