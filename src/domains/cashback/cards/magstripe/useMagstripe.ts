import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { useRefreshOnFocus } from '@/components/hooks';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { useCashbackMagstripeTransactionQuery } from './magstripe.generated';
import { swipePayments } from './swipePayments';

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
  const cardId = transaction?.cardId ?? '';
  const [hasFailed, setFailed] = useState(false);
  const { isRunning, run } = useAction(swipePayments, cardId, {
    onDone() {
      // Closes this screen, so that going back doesn't lead to it.
      popTo(WalletRoutes.WalletDetails, { walletId });
      navigate(CardsRoutes.MagstripeEnableSuccess, { walletId });
    },
    onFailed: () => setFailed(true),
  });
  return {
    transaction,
    transactionResponse,
    hasFailed,
    enable() {
      setFailed(false);
      run({ walletId, cardId, setting: 'magstripe', isOn: true });
    },
    isEnabling: isRunning,
  };
}
