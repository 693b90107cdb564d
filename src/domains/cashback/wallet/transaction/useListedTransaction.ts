import { useMemo } from 'react';
import { client } from '@/core/graphql/client';
import { CbcListGroupedTransactionsDocument } from '../transactions/transactions.generated';
import type { KnownTransaction } from '../types';

/** A card payment as the wallet's cached list has it. The payment's page shows it until the details have loaded. */
export const useListedTransaction = (transactionId: string, walletId: string) =>
  useMemo((): KnownTransaction | undefined => {
    // The cache has one list for each wallet, whatever the limit and offset.
    const variables = { options: { limit: 1, offset: 0, walletId } };
    const days = client.readQuery({
      query: CbcListGroupedTransactionsDocument,
      variables,
    })?.groupedTransactions;
    const listed = days?.flatMap(({ transactions }) => transactions).find(({ id }) => id === transactionId);
    return (
      listed && {
        amountInPence: listed.amount,
        cashbackEarnedInPence: listed.cashbackAmount ?? 0,
        cashbackType: listed.cashbackType,
        description: listed.description,
        status: listed.status,
      }
    );
  }, [transactionId, walletId]);
