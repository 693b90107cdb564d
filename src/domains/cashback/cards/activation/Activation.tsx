/*
 * Loads the wallets and passes them, with the card id from the route, to ActivationSteps, which
 * runs the activation itself.
 */
import { useRouteParams } from '@/core/navigation';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useIDVerificationRedirect } from '../../onboarding';
import { CardsRoutes } from '../routeNames';
import { useGetCbcWalletsForActivationQuery } from './activation.generated';
import { ActivationSteps } from './ActivationSteps';

/** Activates a card that has arrived by post. */
export function Activation() {
  const { cardIdToActivate } = useRouteParams(CardsRoutes.Activation);
  // network-only never answers from the cache, so the list of cards isn't built from an older copy
  // in which an activated card still waits.
  const response = useGetCbcWalletsForActivationQuery({
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  // Takes the whole query result, so the wallets can be fetched again when the customer returns to
  // this screen.
  useRefreshOnFocus(response);
  useIDVerificationRedirect();
  return (
    <NavigationContainer title="Activate your card">
      <ResponseHandler data={response}>
        {/* The key resets the steps when the screen opens for another card. */}
        <ActivationSteps
          key={cardIdToActivate}
          wallets={response.data?.wallets ?? []}
          cardIdToActivate={cardIdToActivate}
        />
      </ResponseHandler>
    </NavigationContainer>
  );
}
