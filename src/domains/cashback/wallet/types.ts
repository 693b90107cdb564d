import type { GetCbcWalletQuery } from './details/details.generated';
import type { CbcGetTransactionDetailsQuery } from './transaction/transaction.generated';

export type CashbackWalletType = NonNullable<GetCbcWalletQuery['wallet']>;

/** An online payment that waits for the customer's approval. Its amount is a text for the display. */
export type WalletTransactionChallengeType = NonNullable<CashbackWalletType['transactionChallenges']>[number];

/** One card payment. */
export type WalletTransactionDetailType = NonNullable<CbcGetTransactionDetailsQuery['transaction']>;
