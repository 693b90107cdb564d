/*
 * Gathers what a list of services shows: a subtitle for each, whether home phone is offered, and
 * handlers that open a route. New customers see the state of their orders in the subtitles, and
 * others see the plain texts. The service groups feed energy, mobile and home phone, while
 * broadband reads the orders themselves.
 */
import {
  useFixedLineGetMyServicesQuery,
  useGetAccountQuery,
  useOrdersQuery,
} from '@/core/graphql/services.generated';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { FixedLineMyServicesServiceStatus } from '@/core/graphql/schema.generated';
import { useNavigation, type RouteName } from '@/core/navigation';
import { daysSince } from '@/components/formatters/ukTime';
import { isFirstLoad, useRefreshOnFocus, useShortWait } from '@/components/hooks';
import { getBroadbandSubtitle, getServiceGroupSubtitle } from './subtitles';
import { useGetServiceGroups } from '@/domains/broadband';

/** For this long after joining, customers see the state of their orders. */
const NEW_CUSTOMER_DAYS = 60;

/**
 * The last day counts: with 60 days, day 60 is still within and day 61 is not.
 */
function useIsAccountSignUpDateWithinDays(days: number) {
  const signUpDate = useGetAccountQuery().data?.account.signUpDate;
  return daysSince(signUpDate ?? '') <= days;
}

/**
 * A voice service counts while it is live or pending. Before the answer arrives the list is empty,
 * so nothing is offered yet.
 */
function useHomePhone() {
  const result = useFixedLineGetMyServicesQuery();
  useRefreshOnFocus(result);
  const { Live, Pending } = FixedLineMyServicesServiceStatus;
  return {
    ...useShortWait(isFirstLoad(result)),
    isOffered: (result.data?.fixed_line_get_my_services.services ?? []).some(
      ({ type: { __typename }, status }) =>
        __typename === 'FixedLineMyServicesServiceTypeVoice' && (status === Live || status === Pending),
    ),
  };
}

export function useServices() {
  const { navigate } = useNavigation();
  const hasJourneys = useBooleanFlagValue(FeatureId.ONBOARDING_JOURNEYS, true);
  // The hook stands left of && so that it runs on each render, whatever the flag says.
  const isNewCustomer = useIsAccountSignUpDateWithinDays(NEW_CUSTOMER_DAYS) && hasJourneys;
  const { energy, mobile, homePhone } = useGetServiceGroups();
  const orders = useOrdersQuery();
  useRefreshOnFocus(orders);
  // Withholding the group from a longstanding customer is what leads to the plain text.
  const groupSubtitle = (group: typeof energy, plain: string) =>
    getServiceGroupSubtitle(isNewCustomer ? group : undefined, plain);
  return {
    energySubtitle: groupSubtitle(energy, 'Meter readings'),
    mobileSubtitle: groupSubtitle(mobile, 'Usage & settings'),
    broadbandSubtitle: getBroadbandSubtitle(isNewCustomer && !orders.error ? orders.data?.order : undefined),
    homePhoneSubtitle: groupSubtitle(homePhone, 'Services'),
    homePhone: useHomePhone(),
    // Returns a handler and does not navigate yet, so it can be passed straight to a press prop.
    open: (route: RouteName) => () => navigate(route),
  };
}
