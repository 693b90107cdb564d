import { useState } from 'react';
import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { useLeadOn, usePromiseState, useRefreshOnFocus } from '@/components/hooks';
import { WalletRoutes } from '../../wallet/routeNames';
import { changeCard } from '../controls/changeCard';
import { CashbackEnableMagstripeDocument } from '../controls/controls.generated';
import { CardsRoutes } from '../routeNames';
import { useCashbackMagstripeTransactionQuery } from './magstripe.generated';

/**
 * Loads a payment that was refused because the card has swipe and manual entry payments disabled, and can enable them.
 */
export function useMagstripe(transactionId: string, walletId: string) {
  const { navigate, popTo } = useNavigation();
  const transactionResponse = useCashbackMagstripeTransactionQuery({
    variables: { id: transactionId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  // The push message about a payment can arrive before the API knows the payment.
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
        // Closes this screen, so that going back doesn't lead to it.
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
