/*
 * Answers the GraphQL operations that move a wallet's money: card payments and checks, automatic
 * top-ups, bank payments and refunds. A card payment starts in `begin`, which stores a transaction
 * and returns its token. The fingerprint step makes it `known`, the gateway's page makes it
 * `approved`, and `cbcContinue3DSTransaction` completes it. A card that was verified before skips
 * these steps. Bank payments are opened by one mutation and given their return links by a second.
 * The idempotency key in the request header lets repeated requests find their first result.
 */
import { randomUUID } from 'node:crypto';
import { ApiError } from '../../core/graphql';
import type { GraphQLContext, Resolvers } from '../../core/service';
import { storedCards, type Card } from '../../payments/data';
import { findWallet, type Wallet } from '../data';
import {
  allowanceOf,
  autoTopUps,
  bankAccounts,
  bankPayments,
  cardTransactions,
  findCard,
  finish,
  openBankPayment,
  verifiedCards,
  type AutoTopUp,
  type CardTransaction,
} from './data';
import { computeRefund, executeRefund } from './refunds';

/** Why some cards are refused, by their last four digits. All other cards are accepted. */
const refusals: Partial<Record<string, string>> = {
  '0002': 'PAYMENT_REFUSED',
  '0010': 'ADDRESS_CHECK_FAILED',
  '0028': 'PAYMENT_METHOD_NOT_ALLOWED',
};

/**
 * Null if the header is missing, which turns off the detection of repeated requests.
 */
const keyOf = ({ request }: GraphQLContext) => request.headers.get('idempotency-key');

/**
 * Throws instead of returning undefined, so that callers can go on with a wallet that exists.
 */
function walletOf({ world, customer }: GraphQLContext, walletId: string) {
  const wallet = findWallet(world, customer, walletId);
  if (!wallet) throw new ApiError('There is no such wallet', 'NOT_FOUND');
  return wallet;
}

/**
 * Arguments shared by four mutations: paying or checking, each with a stored or a new card.
 */
type Charge = {
  walletId: string;
  /**
   * In pence. Left out for a card check, which then counts as 0.
   */
  amount?: number;
  /**
   * Takes precedence over `externalPaymentMethodToken` if both are given.
   */
  paymentMethodToken?: string;
  externalPaymentMethodToken?: string;
  /**
   * If left out, the card is stored for a check but not for a payment.
   */
  savePaymentMethod?: boolean;
  /**
   * Where the bank's whole page sends the browser after the answer.
   */
  redirectURL: string;
  /**
   * Has to equal the fingerprint of the card that the token leads to.
   */
  cardFingerprint: string;
};

/**
 * A card with another fingerprint gets the same error as a missing one. The assertion lets the
 * caller use `card` without a further check.
 */
function checkCard({ cardFingerprint }: Charge, card: Card | undefined): asserts card is Card {
  if (!card || card.fingerprint !== cardFingerprint) {
    throw new ApiError('There is no such card', 'BAD_USER_INPUT', { reason: 'INVALID_PAYMENT_METHOD' });
  }
  // A card ending in 0010, for example, fails with ADDRESS_CHECK_FAILED, and one ending in 1234
  // has no entry and passes.
  const reason = refusals[card.lastFourDigits];
  if (reason) throw new ApiError('The card was refused', 'PAYMENT_FAILED', { reason });
}

/** Starts a payment or a card check. `requiredAction` is null if the bank needs no approval. */
function begin(context: GraphQLContext, charge: Charge) {
  const { world, customer } = context;
  const transactions = cardTransactions(world);
  const key = keyOf(context);
  // Without a key this is falsy, so a new transaction is made. With one, a repeated request gets
  // the token of the first instead of a second charge.
  const known = key && [...transactions.values()].find((transaction) => transaction.key === key);
  const transaction = known || newTransaction(context, charge, key);
  // Only a new transaction is completed here. One found by its key may still wait for the bank, or
  // may be completed already.
  if (!known && verifiedCards(world, customer).has(transaction.card.fingerprint)) finish(world, transaction);
  // Also reached by a repeated request whose transaction was completed in the meantime.
  if (transaction.state === 'done') return { requiredAction: null };
  return {
    requiredAction: {
      externalTransactionToken: transaction.token,
      transactionData: JSON.stringify({ environment_key: 'Production00000000000000000' }),
    },
  };
}

/**
 * Wallet, card and amount are checked before anything is stored, so a failed attempt leaves no
 * transaction behind and its key can be used again.
 */
function newTransaction(context: GraphQLContext, charge: Charge, key: string | null) {
  const { world, customer } = context;
  const { walletId, amount = 0, redirectURL, savePaymentMethod } = charge;
  const wallet = walletOf(context, walletId);
  const card = findCard(
    world,
    customer,
    charge.paymentMethodToken ?? charge.externalPaymentMethodToken ?? '',
  );
  checkCard(charge, card);
  const { minAmount, maxAmount } = allowanceOf(world, customer, wallet);
  // Zero is let through as a card check. With limits of 1000 and 50000, 999 is refused, while 1000
  // and 50000 are accepted.
  if (amount !== 0 && (amount < minAmount || amount > maxAmount)) {
    throw new ApiError('The amount is out of range', 'BAD_USER_INPUT');
  }
  const transaction: CardTransaction = {
    token: randomUUID(),
    key,
    customer,
    card,
    wallet,
    pence: amount,
    // A card check (amount 0) is for automatic top-ups, which need a stored card.
    isCardStored: savePaymentMethod ?? amount === 0,
    redirectURL,
    state: 'new',
  };
  // The gateway's routes look the transaction up by this token, so it has to be stored before the
  // token is handed out.
  cardTransactions(world).set(transaction.token, transaction);
  return transaction;
}

/**
 * A missing transaction and one of another customer give the same error, as the optional chaining
 * makes both fail one comparison.
 */
const transactionOf = ({ world, customer }: GraphQLContext, token: string) => {
  const transaction = cardTransactions(world).get(token);
  if (transaction?.customer !== customer) throw new ApiError('There is no such transaction', 'NOT_FOUND');
  return transaction;
};

/**
 * Both kinds share one list. A top-up with a `type` is a scheduled one, and one without waits for
 * a low balance.
 */
const inWallet = ({ world, customer }: GraphQLContext, walletId: string, isScheduled: boolean) =>
  autoTopUps(world, customer).filter(
    (topUp) => topUp.walletId === walletId && (topUp.type !== undefined) === isScheduled,
  );

const findAutoTopUp = ({ world, customer }: GraphQLContext, id: string) =>
  autoTopUps(world, customer).find((topUp) => topUp.id === id);

/** The idempotency key of each automatic top-up, so that a repeated request creates no second one. */
const created = new WeakMap<AutoTopUp, string | null>();

/**
 * A repeated request is answered before the checks, so it gets the existing top-up even if its
 * card has gone since.
 */
function createAutoTopUp(context: GraphQLContext, input: Omit<AutoTopUp, 'id' | 'status'>) {
  const { world, customer } = context;
  const key = keyOf(context);
  const known = key && autoTopUps(world, customer).find((topUp) => created.get(topUp) === key);
  if (known) return known;
  // Called only for its error if the wallet doesn't exist.
  walletOf(context, input.walletId);
  const card = findCard(world, customer, input.paymentMethodToken);
  // The smallest automatic top-up is 2000 pence, or £20, and exactly that much is accepted.
  if (!card || input.amountInPence < 2000) throw new ApiError('This can’t be set up', 'BAD_USER_INPUT');
  // The input is spread first, so that it can't override the id or the status.
  const topUp: AutoTopUp = { ...input, id: randomUUID(), status: 'ENABLED' };
  // Kept beside the top-up and not in it, so the key isn't part of the object that resolvers
  // return.
  created.set(topUp, key);
  autoTopUps(world, customer).push(topUp);
  return topUp;
}

/**
 * Builds one resolver for each target status. Cancelling is final: a cancelled top-up rejects
 * every later change, even a second cancellation, while enabling or disabling twice does no harm.
 */
const setStatus =
  (status: AutoTopUp['status']) =>
  (_: unknown, { autoTopupId }: { autoTopupId: string }, context: GraphQLContext) => {
    const topUp = findAutoTopUp(context, autoTopupId);
    if (!topUp) throw new ApiError('There is no such top-up', 'NOT_FOUND');
    if (topUp.status === 'CANCELLED') throw new ApiError('This top-up has been cancelled', 'BAD_USER_INPUT');
    topUp.status = status;
    return topUp;
  };

export const moneyResolvers: Resolvers = {
  Query: {
    cbcShouldVerifyPaymentMethod: (_, { cardFingerprint }, { world, customer }) =>
      !verifiedCards(world, customer).has(cardFingerprint),
    cbcScheduledTopups: (_, { walletId }, context) => inWallet(context, walletId, true),
    cbcLowBalanceTopups: (_, { walletId }, context) => inWallet(context, walletId, false),
    cbcScheduledTopup: (_, { id }, context) => findAutoTopUp(context, id),
    cbcLowBalanceTopup: (_, { id }, context) => findAutoTopUp(context, id),
    // Only a reference that ends with the customer's own account number gets bank accounts. Others
    // get an empty list and no error.
    listFinancePaymentMethods: (_, { accountReference }, { world, customer }) =>
      accountReference.endsWith(`/customer/account-number/${customer.accountNumber}`)
        ? bankAccounts(world, customer).map(({ token, ...details }) => ({
            token,
            type: 'OPEN_BANKING',
            details,
          }))
        : [],
    // Unless the app asks for open banking, top-ups from a bank are left out of the split.
    cbcComputeRefund: (_, { walletId, amountInPence, useOpenBanking }, context) =>
      computeRefund(context.world, walletOf(context, walletId), amountInPence, useOpenBanking ?? false),
  },
  CbcWallet: {
    topUpAllowance: (wallet: Wallet, _, { world, customer }) => allowanceOf(world, customer, wallet),
  },
  Mutation: {
    // All four go through `begin`. What they do depends on the charge: its amount tells a payment
    // from a check, and its token leads to the card.
    cbcTopUpWallet: (_, charge, context) => begin(context, charge),
    cbcTopUpWalletWithNewPaymentMethod: (_, charge, context) => begin(context, charge),
    cbcVerifyPaymentMethod: (_, charge, context) => begin(context, charge),
    cbcVerifyNewPaymentMethod: (_, charge, context) => begin(context, charge),
    cbcCompleteFingerprint(_, { externalTransactionToken }, context) {
      const transaction = transactionOf(context, externalTransactionToken);
      // Moves forward only from `new`, so a late or repeated call can't undo an approval or a
      // refusal.
      if (transaction.state === 'new') transaction.state = 'known';
      // The answer is the same in every state, as the bank's decision is still to be asked for.
      return Buffer.from(JSON.stringify({ state: 'pending' })).toString('base64');
    },
    cbcContinue3DSTransaction(_, { externalTransactionToken }, context) {
      const transaction = transactionOf(context, externalTransactionToken);
      // `done` passes too, so a repeated call, or one after the bank took the money silently,
      // still gets its card token.
      if (transaction.state !== 'approved' && transaction.state !== 'done') {
        throw new ApiError('The bank has not approved', 'PAYMENT_FAILED', { reason: 'THREEDS_REFUSED' });
      }
      // Also runs for a transaction that is `done`, so `finish` has to cope with being called
      // again.
      finish(context.world, transaction);
      const { fingerprint, id } = transaction.card;
      // Looked up after `finish`, to prefer the id of a stored card with the same fingerprint. If
      // none is stored, the id of the card used is returned.
      const kept = storedCards(context.world, context.customer).find(
        (card) => card.fingerprint === fingerprint,
      );
      return { paymentMethodToken: kept?.id ?? id };
    },
    cbcCreateScheduledTopup: (_, { input }, context) => createAutoTopUp(context, input),
    cbcCreateLowBalanceTopup: (_, { input }, context) => createAutoTopUp(context, input),
    cbcEnableScheduledTopup: setStatus('ENABLED'),
    cbcEnableLowBalanceTopup: setStatus('ENABLED'),
    cbcDisableScheduledTopup: setStatus('DISABLED'),
    cbcDisableLowBalanceTopup: setStatus('DISABLED'),
    cbcCancelScheduledTopup: setStatus('CANCELLED'),
    cbcCancelLowBalanceTopup: setStatus('CANCELLED'),
    cbcInitiatePayment(_, { walletId, amountInPence }, context) {
      const { world, customer } = context;
      const wallet = walletOf(context, walletId);
      const { minAmount, maxAmount } = allowanceOf(world, customer, wallet);
      // Unlike a card payment, a bank payment has no exception for 0, which is tested against the
      // limits like other amounts.
      if (amountInPence < minAmount || amountInPence > maxAmount) {
        throw new ApiError('The amount is out of range', 'BAD_USER_INPUT');
      }
      return { paymentToken: openBankPayment(world, { customer, wallet, pence: amountInPence }).token };
    },
    // Needs the token from `cbcInitiatePayment`, so that mutation has to come first.
    initiateOpenBankingPayment(_, order, { world, customer, request }) {
      const payment = bankPayments(world).get(order.paymentToken);
      if (payment?.customer !== customer) throw new ApiError('There is no such payment', 'NOT_FOUND');
      const { returnToAppUrl, successUrl, failUrl } = order;
      // All three links have to lead back into the app, and one that doesn't rejects the whole
      // order before the payment is changed.
      if (![returnToAppUrl, successUrl, failUrl].every((url) => url.startsWith('qv://cashback/'))) {
        throw new ApiError('Unknown return address', 'BAD_USER_INPUT');
      }
      payment.links = { returnToAppUrl, successUrl, failUrl };
      // Stays undefined if the order names none of the customer's accounts.
      payment.account = bankAccounts(world, customer).find(({ token }) => token === order.paymentMethodToken);
      // Resolved against the request's own address: from `/cashback/graphql` it becomes
      // `/cashback/checkout/` and the token.
      return { checkoutUrl: new URL(`checkout/${payment.token}`, request.url).href };
    },
    cbcExecuteRefund(_, { input }, context) {
      // A repeated key makes this return without paying, and the app still gets `true`.
      executeRefund(context.world, walletOf(context, input.walletId), input, keyOf(context));
      return true;
    },
  },
};
