/*
 * Checks and stores bank details for Direct Debits. Both operations throw for malformed input, but
 * the query returns the bank's doubt as a value, while the mutation throws for a closed account
 * and accepts a name or address that doesn't match.
 */
import { setUpDirectDebit } from '../bills/data';
import { ApiError } from '../core/graphql';
import type { Resolvers } from '../core/service';
import { canBeDebited, doubt, type BankDetails } from './bankAccounts';

type Input = { input: BankDetails };

/**
 * Separators aren't removed: `400000` passes as a sort code, `40-00-00` doesn't.
 */
function check({ holder, number, sortCode }: BankDetails) {
  if (!holder.trim() || !/^\d{8}$/.test(number) || !/^\d{6}$/.test(sortCode)) {
    throw new ApiError('InputValidationError');
  }
}

export const directDebitResolvers: Resolvers = {
  Query: {
    validateDirectDebit: (_, { input }: Input) => {
      check(input);
      const reason = doubt(input);
      return { valid: !reason, reason };
    },
  },
  Mutation: {
    setupDirectDebit: (_, { input }: Input, { world, customer }) => {
      check(input);
      if (!canBeDebited(input)) throw new ApiError('failed validation of Direct Debit details');
      const { holder, number: accountNumber, sortCode } = input;
      setUpDirectDebit(world, customer, { holder, sortCode, accountNumber });
      return true;
    },
  },
};
