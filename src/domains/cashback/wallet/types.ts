import type { GetCbcWalletQuery } from './details/walletDetails.generated';
import type { CbcGetTransactionDetailsQuery } from './transaction/transaction.generated';

export type CashbackWalletType = NonNullable<GetCbcWalletQuery['wallet']>;

/** An online payment that needs the customer's approval. Its amount is already formatted. */
export type WalletTransactionChallengeType = NonNullable<CashbackWalletType['transactionChallenges']>[number];

/** The details of a card payment. */
export type WalletTransactionDetailType = NonNullable<CbcGetTransactionDetailsQuery['transaction']>;

/** A card payment of which the rest may still be loading. */
export type KnownTransaction = Pick<
  WalletTransactionDetailType,
  'amountInPence' | 'cashbackEarnedInPence' | 'cashbackType' | 'description' | 'status'
> &
  Partial<WalletTransactionDetailType>;
