import type { DefaultContext } from '@apollo/client';
import { isRefused } from '@/core/graphql/isRefused';
import { randomKey } from '@/core/randomKey';
import { getSession } from '@/core/session/onLogout';
import { defineAction, type Definition } from './action';
import type { Ledger } from './ledger';

/**
 * Options for a mutation that moves money, so that it is made only once. An answer from the cache could belong to
 * another payment. The idempotency key tells the server that a request is still the same one when the network sends
 * it again, as it does after a broken connection. An action's retries have the same key too.
 */
export const once = (context?: DefaultContext, key = randomKey()) => ({
  fetchPolicy: 'no-cache' as const,
  context: { ...context, headers: { 'idempotency-key': key } },
});

type PaymentDefinition<Input, Result> = Pick<Definition<Input, Result | true>, 'onDone' | 'onFailed'> & {
  /** Runs before the request that moves money, such as a check of the card. Resolves to the input of `send`. */
  prepare?: (input: Input) => Promise<Input>;
  send: (input: Input, key: string) => Promise<Result>;
  /** The payments of the same accounts. The action's subject is the account. */
  ledger: Ledger;
  /** Whether it adds to the balance or takes from it. */
  sign: 1 | -1;
  amountOf: (input: Input) => number;
  /** Only the bank's page or link says that it was made. It stays unconfirmed until the balance shows it. */
  isReported?: boolean;
};

/**
 * An action that moves money. The answer to its request tells what became of it: the server has refused it, or has
 * confirmed it. After anything else it is unconfirmed, until the ledger finds it in the balance.
 */
export function definePayment<Input, Result>(definition: PaymentDefinition<Input, Result>) {
  const { prepare, send, ledger, sign, amountOf, isReported = false, ...others } = definition;
  const findUnconfirmed = (account: string) => ledger.findUnconfirmed(account, sign);
  return {
    ...defineAction<Input, Result | true>({
      ...others,
      async send(input, { subject, key }) {
        const session = getSession();
        const prepared = prepare ? await prepare(input) : input;
        ledger.begin(subject, key, sign * amountOf(input));
        try {
          const result = await send(prepared, key);
          if (!isReported) ledger.end(subject, key, true);
          if (session === getSession()) void ledger.settle(subject);
          return result;
        } catch (error) {
          if (isRefused(error)) ledger.end(subject, key, false);
          throw error;
        }
      },
      check: async (_, { subject, key }) => (await ledger.isShown(subject, key)) || undefined,
    }),
    /** Looks for earlier payments in the balance. */
    settle: (account: string) => ledger.settle(account),
    /** The customer's last such payment, if nobody knows yet whether it was made. The next one has to ask first. */
    findUnconfirmed,
    isUnconfirmed: (account: string) => findUnconfirmed(account) !== undefined,
    /** For customers who come for another payment, and haven't heard yet that this one was made. */
    sayMade(account: string, input: Input) {
      if (!findUnconfirmed(account)) ledger.sayMade(sign * amountOf(input));
    },
  };
}

export type Payment = Pick<ReturnType<typeof definePayment>, 'settle' | 'isUnconfirmed' | 'findUnconfirmed'>;
