/*
 * Ties the name of each money screen to the type of its parameters, so that callers, screens and
 * the route table agree on both. The names live apart from `routes.ts`, which imports the screens;
 * a screen can thus import a name without an import cycle. Nearly all routes carry the wallet's
 * id, and `AutoTopUpError` alone does without it.
 */
import { route } from '@/core/navigation/route';
import type { PaymentCard } from '@/components/payments';
import type { RefundType } from './types';

/**
 * The key must match the `:walletId` segment of the links in `routes.ts`.
 */
type InWallet = { walletId: string };
/** The amount in pence. It is a string if it comes from a link that leads back from the bank. */
type BankTopUp = InWallet & { amount?: number | string; result?: string };

/** Amounts are pence. */
export const MoneyRoutes = {
  TopUpWallet: route<InWallet>('CashbackTopUpWallet'),
  TopUpMethod: route<InWallet & { amount: number }>('CashbackTopUpMethod'),
  TopUpOpenBanking: route<BankTopUp>('CashbackTopUpOpenBanking'),
  TopUpOpenBankingError: route<InWallet & { amount: number }>('CashbackTopUpOpenBankingError'),
  TopUpOpenBankingSuccess: route<InWallet & { amount: number }>('CashbackTopUpOpenBankingSuccess'),
  TopUpDebitCard: route<InWallet & { amount: number }>('CashbackTopUpDebitCard'),
  TopUpDebitCardError: route<
    InWallet & { amount: number; availableBalance?: number | null; reason?: string | null }
  >('CashbackTopUpDebitCardError'),
  TopUpDebitCardSuccess: route<
    InWallet & {
      /**
       * Always a number here, such as 2500 for £25.00, since this route has no link that could
       * deliver a string.
       */
      amount: number;
      /**
       * The three details that `PaymentMethod` displays, not the whole card.
       */
      paymentMethod: Pick<PaymentCard, 'expiryDate' | 'last4Digits' | 'scheme'>;
      /**
       * Required, so the caller must know the balance before it opens the screen. Zero is a valid
       * value.
       */
      previousWalletBalance: number;
    }
  >('CashbackTopUpDebitCardSuccess'),
  WithdrawFunds: route<InWallet>('CashbackWithdrawFunds'),
  WithdrawalNotice: route<InWallet & { amountInPence: number }>('CashbackWithdrawalNotice'),
  ConfirmWithdrawFunds: route<InWallet & { withdrawalAmount: number; refunds: RefundType[] }>(
    'CashbackConfirmWithdrawFunds',
  ),
  WithdrawFundsError: route<InWallet & { type: string }>('CashbackWithdrawFundsError'),
  WithdrawFundsSuccess: route<InWallet & { amountInPence: number }>('CashbackWithdrawFundsSuccess'),
  AutoTopUp: route<InWallet>('CashbackAutoTopUp'),
  AutoTopUpAdd: route<InWallet>('CashbackAutoTopUpAdd'),
  AutoTopUpError: route<{ type: string }>('CashbackAutoTopUpError'),
  AutoTopUpWeekly: route<InWallet>('CashbackAutoTopUpWeekly'),
  AutoTopUpMonthly: route<InWallet>('CashbackAutoTopUpMonthly'),
  AutoTopUpAddSuccess: route<InWallet & { type: string }>('CashbackAutoTopUpAddSuccess'),
  ScheduledTopUpView: route<InWallet & { scheduledTopUpId: string }>('CashbackScheduledTopUpView'),
  LowBalanceTopUpView: route<InWallet & { lowBalanceTopUpId: string }>('CashbackLowBalanceTopUpView'),
  BelowBalanceTopUp: route<InWallet>('CashbackBelowBalanceTopUp'),
};
