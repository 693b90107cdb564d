/*
 * Tells the customer that no further top-up is possible for now and leads back to the wallet's
 * details.
 */
import { useNavigation } from '@/core/navigation';
import { Button, Typography } from '@/design-system/first';
import { EmptyIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../../wallet/routeNames';
import { ActionPage } from '../components/ActionPage';
import { Outcome } from '../components/Outcome';
import { useTopUpStatusLogging } from '../three-d-secure/topUpLog';

export function TopUpLimitReached({ walletId }: { walletId: string }) {
  const { popTo } = useNavigation();
  // The status is a constant, so it is logged when the screen appears and not on later renders,
  // and only while the logging flag is on.
  useTopUpStatusLogging('TOP_UP_LIMIT_REACHED');
  return (
    <ActionPage
      actions={
        <Button onPress={() => popTo(WalletRoutes.WalletDetails, { walletId })}>Back to my wallet</Button>
      }
    >
      <Outcome picture={<EmptyIllustration />} title="You've reached your top up limit">
        <Typography textAlign="center">Please try again later.</Typography>
      </Outcome>
    </ActionPage>
  );
}
