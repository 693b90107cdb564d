import { useState } from 'react';
import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { useLeadOn, usePromiseState, useRefreshOnFocus } from '@/components/hooks';
import { WalletRoutes } from '../../wallet/routeNames';
import { changeCard } from '../controls/changeCard';
import { CashbackEnableMagstripeDocument } from '../controls/controls.generated';
import { CardsRoutes } from '../routeNames';
import { useCashbackMagstripeTransactionQuery } from './magstripe.generated';

/** A payment that was refused because its card doesn't take payments of its kind, and how to allow them. */
export function useMagstripe(transactionId: string, walletId: string) {
  const { navigate, popTo } = useNavigation();
  const transactionResponse = useCashbackMagstripeTransactionQuery({
    variables: { id: transactionId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  // The message about a payment can be quicker than its record.
  useRefreshOnFocus(transactionResponse);
  const transaction = transactionResponse.data?.transaction;
  const leadOn = useLeadOn();
  const [error, setError] = useState(false);
  const [handleMagstripeEnable, isEnabling] = usePromiseState(async () => {
    const card = transaction?.cardId
      ? await changeCard(CashbackEnableMagstripeDocument, transaction.cardId)
      : undefined;
    const isEnabled = Boolean(card?.flags?.magstripeEnabled);
    setError(!isEnabled);
    if (isEnabled) {
      leadOn(() => {
        // The way back mustn't lead to what has been done.
        popTo(WalletRoutes.WalletDetails, { walletId });
        navigate(CardsRoutes.MagstripeEnableSuccess, { walletId });
      });
      return;
    }
    captureException(new Error('Higher-risk payments could not be enabled'), {
      tags: { namespace: 'cashback' },
      contexts: { extra: { walletId } },
    });
  });
  return { transaction, transactionResponse, error, handleMagstripeEnable, isEnabling };
}
