/*
 * Leads a customer from an introduction, through checking the delivery address, to ordering a
 * physical card. useOrder gathers the account, the card, the local step and the running order;
 * Order waits for the queries, and Step picks the page. A confirmed address submits the order, and
 * success navigates to another screen, while a rejected address leads to the website's contact
 * page.
 */
import { useState } from 'react';
import { buildSettings } from '@/core/buildSettings';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { needing, useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { WebView } from '@/components/web-view';
import { CASHBACK_CARD_TYPE } from '../../shared/constants';
import { Missing } from '../../wallet';
import { CardsRoutes } from '../routeNames';
import {
  useGetCbcAccountForOrderPhysicalCardQuery,
  useGetCbcCardForOrderPhysicalCardQuery,
} from './order.generated';
import { ChangeAddress, Confirmation, NotEligible, NotOffered, Onboarding } from './orderPages';
import { physicalCardOrder } from './physicalCardOrder';

export const TEST = { CONTACT: 'contact-screen' };

const context = { withCastleToken: true };

/** The steps of an order. */
const STATUS = {
  READY: 'READY',
  CONFIRMATION: 'CONFIRMATION',
  CHANGE_ADDRESS: 'CHANGE_ADDRESS',
  CONTACT: 'CONTACT',
} as const;

/** Orders a physical card in place of a virtual one. */
export function OrderPhysicalCard() {
  // Checked outside Order, so that its queries don't run when the card isn't offered.
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_ORDER_PHYSICAL_CARD, true);
  return (
    <NavigationContainer title="Order your physical card" scrollable={false} fullWidth>
      {isOffered ? <Order /> : <NotOffered />}
    </NavigationContainer>
  );
}

/**
 * Combines two sources of progress: the step that the customer has reached, kept here, and the
 * order itself, kept by useAction. The status it returns is derived from both, so it can differ
 * from the stored one.
 */
function useOrder() {
  const { cardId, walletId } = useRouteParams(CardsRoutes.OrderPhysicalCard);
  const { navigate } = useNavigation();
  // Fetched at each visit, since customers change their address outside the app.
  const account = useGetCbcAccountForOrderPhysicalCardQuery({ context, fetchPolicy: 'network-only' });
  useRefreshOnFocus(account);
  const card = useGetCbcCardForOrderPhysicalCardQuery({ variables: { cardId }, context });
  const [status, setStatus] = useState<keyof typeof STATUS>(STATUS.READY);
  const { run, isRunning, state } = useAction(physicalCardOrder, cardId, {
    onDone: () => navigate(CardsRoutes.OrderPhysicalCardSuccess, { walletId }),
  });
  // A finished order rules out a second one even if the cached card is still virtual. While its
  // outcome is still news, it doesn't count yet.
  const isOrdered = state.status === 'done' && !state.isNews;
  const isVirtual = card.data?.card?.type === CASHBACK_CARD_TYPE.VIRTUAL;

  return {
    results: [needing(account, account.data?.account), card],
    address: account.data?.account?.deliveryAddress,
    card: card.data?.card,
    // While the order is running, the card may already be physical in the cache.
    isEligible: isRunning || (isVirtual && !isOrdered),
    status: isRunning && status === STATUS.READY ? STATUS.CONFIRMATION : status,
    setStatus,
    isRunning,
    // The stored step returns to READY at once, but while the order runs the derived status turns
    // READY into CONFIRMATION. The customer therefore stays on the confirmation page, with
    // submitting disabled, and sees the introduction again only if the order ends without leaving
    // this screen.
    submit() {
      run({ cardId, walletId });
      // After a failure the order begins anew.
      setStatus(STATUS.READY);
    },
  };
}

/**
 * The title follows the address: until the account has supplied one, the customer reads that the
 * account is loading, then that the card is.
 */
function Order() {
  const { results, ...order } = useOrder();
  return (
    <ResponseHandler
      data={results}
      title={order.address ? 'Loading your card details...' : 'Loading your account...'}
    >
      <Step {...order} />
    </ResponseHandler>
  );
}

type StepProps = Omit<ReturnType<typeof useOrder>, 'results'>;

function Step({ address, card, isEligible, status, setStatus, isRunning, submit }: StepProps) {
  // Must come before the eligibility check: a missing card isn't virtual either, so it would
  // otherwise be reported as not eligible.
  if (!card || !address) return <Missing what="card" />;
  // Comes before the step, so a card that stops being eligible replaces whichever page was open.
  if (!isEligible) return <NotEligible />;
  switch (status) {
    case STATUS.READY:
      return <Onboarding onContinue={() => setStatus(STATUS.CONFIRMATION)} />;
    case STATUS.CONFIRMATION:
      return (
        <Confirmation
          address={address}
          canSubmit={!isRunning}
          onCancel={() => setStatus(STATUS.CHANGE_ADDRESS)}
          onSubmit={submit}
        />
      );
    // Reached by declining the address on the confirmation page. From here the steps lead on to
    // the contact page, not back to the order.
    case STATUS.CHANGE_ADDRESS:
      return <ChangeAddress onContinue={() => setStatus(STATUS.CONTACT)} />;
    case STATUS.CONTACT:
      return (
        <WebView testID={TEST.CONTACT} source={{ uri: `${buildSettings.websiteUrl}/help/contact-us` }} />
      );
  }
}
