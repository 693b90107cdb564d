/*
 * Connects the details screen to its route: the parameters go to useViewCardholderDetails, and its
 * result supplies the card, the edit actions and the explanation. ResponseHandler receives the
 * response, and a response without a card leads to the Missing notice.
 */
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Missing } from '../../wallet';
import { OnboardingRoutes } from '../routeNames';
import { ContactExplanation } from './ContactExplanation';
import { useViewCardholderDetails } from './useViewCardholderDetails';
import { ViewCardHolderDetailsScreen } from './ViewCardHolderDetailsScreen';

/** A cardholder's name and contact details. */
export function ViewCardholderDetails() {
  const params = useRouteParams(OnboardingRoutes.ViewCardholderDetails);
  const details = useViewCardholderDetails(params);
  // This return has to stay below the hooks, because React needs them called in the same order on
  // each render.
  if (!details.enabled) return null;
  // ContactExplanation is a sibling of ResponseHandler, so it doesn't depend on what the handler
  // shows for the response.
  return (
    <NavigationContainer title="Cardholder details">
      <ResponseHandler data={details.response} title="Loading your card...">
        {details.card ? (
          <ViewCardHolderDetailsScreen
            card={details.card}
            onEditEmail={details.editEmail}
            onEditMobile={details.editMobile}
          />
        ) : (
          <Missing what="card" />
        )}
      </ResponseHandler>
      <ContactExplanation
        about={details.explained}
        onDismiss={details.closeExplanation}
        onOpenSettings={details.openSettings}
      />
    </NavigationContainer>
  );
}
