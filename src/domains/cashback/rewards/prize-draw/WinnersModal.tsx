import { buildSettings } from '@/core/buildSettings';
import { useRouteParams } from '@/core/navigation';
import { CbcCashbackType } from '@/core/graphql/schema.generated';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { PageLoader } from '@/components/loading';
import { CashbackSplashModals, useRegisterSplashModal } from '../../shared/prompts';
import { useCbcGetTransactionDetailsQuery, useTransactionFailure } from '../../wallet';
import { RewardsRoutes } from '../routeNames';
import { MagicWinnersModal } from './MagicWinnersModal';

/** Congratulates the customer on a payment that has won the prize draw. */
export function WinnersModal() {
  const { transactionId, walletId } = useRouteParams(RewardsRoutes.MagicModal);
  useRegisterSplashModal(CashbackSplashModals.MagicModal);
  const result = useCbcGetTransactionDetailsQuery({
    variables: { id: transactionId },
    fetchPolicy: 'network-only',
  });
  const transaction = result.data?.transaction;
  const isWin = transaction?.cashbackType === CbcCashbackType.Magic;
  // A link may lead to a payment that doesn't exist or hasn't won.
  useTransactionFailure(result, transactionId, walletId, result.data !== undefined && !isWin);
  if (isWin) return <MagicWinnersModal key={transactionId} walletId={walletId} transaction={transaction} />;
  // Only for loading and errors, since the message has buttons of its own.
  return (
    <NavigationContainer title={buildSettings.prizeDrawName}>
      <ResponseHandler data={result}>
        <PageLoader />
      </ResponseHandler>
    </NavigationContainer>
  );
}
