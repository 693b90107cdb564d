import { useEffect, useEffectEvent, useRef } from 'react';
import { captureException } from '@/app/crash';
import { useNavigation } from '@/app/navigation';
import { useConnectionResponse, type QueryState } from '@/components/hooks';
import { hasOTPError } from '@/components/response-handler/hasOTPError';
import { CashbackRoutes } from '../../routeNames';

/** Says that a transaction couldn't be loaded. A missing connection or code is explained where the transaction stands. */
export function useTransactionFailure(data: QueryState, transactionId: string, walletId: string) {
  const { navigate } = useNavigation();
  const hasConnection = useConnectionResponse({ data });
  const { error } = data;
  const hasFailed = Boolean(error) && hasConnection && !hasOTPError(error);
  // One failure is one message, however often the question is asked again beneath it.
  const isTold = useRef(false);
  const tell = useEffectEvent(() => {
    if (isTold.current) return;
    isTold.current = true;
    captureException(error, {
      tags: { namespace: 'cashback' },
      contexts: { extra: { transactionId, walletId } },
    });
    navigate(CashbackRoutes.TransactionError, { walletId });
  });
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
}
