import { buildSettings } from '@/core/buildSettings';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { WebView } from '@/components/web-view';
import { Missing } from '../../wallet';
import { useOrderPhysicalCard, STATUS } from './useOrderPhysicalCard';
import { ChangeAddress, Confirmation, NotEligible, NotOffered, Onboarding } from './orderSteps';

export const TEST = { CONTACT: 'contact-screen' };

/** Orders a physical card in place of a virtual one. */
export function OrderPhysicalCard() {
  const { isOffered, results, ...order } = useOrderPhysicalCard();
  return (
    <NavigationContainer title="Order your physical card" scrollable={false} fullWidth>
      {isOffered ? (
        <ResponseHandler
          data={results}
          title={order.address ? 'Loading your card details...' : 'Loading your account...'}
        >
          <Step {...order} />
        </ResponseHandler>
      ) : (
        <NotOffered />
      )}
    </NavigationContainer>
  );
}

type Props = Omit<ReturnType<typeof useOrderPhysicalCard>, 'isOffered' | 'results'>;

function Step({ address, card, isEligible, isSubmitting, status, setStatus, submit }: Props) {
  if (!card || !address) return <Missing what="card" />;
  // While the order is running, the card may already be physical in the cache.
  if (!isEligible && !isSubmitting) return <NotEligible />;
  switch (status) {
    case STATUS.READY:
      return <Onboarding onContinue={() => setStatus(STATUS.CONFIRMATION)} />;
    case STATUS.CONFIRMATION:
      return (
        <Confirmation
          address={address}
          canSubmit={!isSubmitting}
          onCancel={() => setStatus(STATUS.CHANGE_ADDRESS)}
          onSubmit={submit}
        />
      );
    case STATUS.CHANGE_ADDRESS:
      return <ChangeAddress onContinue={() => setStatus(STATUS.CONTACT)} />;
    case STATUS.CONTACT:
      return (
        <WebView testID={TEST.CONTACT} source={{ uri: `${buildSettings.websiteUrl}/help/contact-us` }} />
      );
  }
}
