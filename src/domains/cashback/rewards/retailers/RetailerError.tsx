/*
 * Tells the customer that the list of partners or a single partner could not be loaded. The type
 * in the route picks both the text and the place to which the button leads.
 */
import { RootNavigation, useRouteParams } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../../wallet/routeNames';
import { RewardsRoutes } from '../routeNames';

export const TEST = { SCREEN: 'retailer-error-screen' };

export const ErrorType = {
  UNABLE_TO_LOAD_RETAILERS: 'UNABLE_TO_LOAD_RETAILERS',
  UNABLE_TO_LOAD_RETAILER: 'UNABLE_TO_LOAD_RETAILER',
} as const;

export function RetailerError() {
  const { type, walletId } = useRouteParams(RewardsRoutes.RetailerError);
  const isList = type === ErrorType.UNABLE_TO_LOAD_RETAILERS;
  // Leads one level above what failed: from the list to the wallet, from a partner to the list.
  // Both places need the wallet, so whoever opens this screen must pass walletId, although the
  // route's type lets it be absent.
  const goBack = () =>
    RootNavigation.leaveMessage(isList ? WalletRoutes.WalletDetails : RewardsRoutes.Retailers, {
      walletId: walletId!,
    });
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={ErrorIllustration}
      title="Something went wrong"
      text={
        isList
          ? 'We could not load the list of cashback retail partners. Please try again later.'
          : 'We could not load the cashback retail partner. Please try again later.'
      }
    >
      <Button onPress={goBack}>Back</Button>
    </MessageScreen>
  );
}
