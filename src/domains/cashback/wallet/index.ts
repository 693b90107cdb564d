export { useGetCbcWalletQuery } from './details/details.generated';
export { Missing } from './details/Missing';
export { WalletMissing } from './details/WalletMissing';
export { useCbcLimitsQuery } from './limits/limits.generated';
export { SettingsButton } from './settings/SettingsButton';
export { useCbcGetTransactionDetailsQuery } from './transaction/transaction.generated';
export { calculateCashbackPercentage } from './transaction/transactionRecord';
export { useTransactionFailure } from './transaction/useTransactionFailure';
export type { WalletTransactionDetailType } from './types';
