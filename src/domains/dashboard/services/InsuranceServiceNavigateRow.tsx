/*
 * Shows the Insurance row of the services list, with pending policies reflected in its subtitle
 * and an offer in its badge. The hook useInsuranceRow reduces two queries, one for policy counts
 * and one for eligibility, to these two values. Missing data gives the usual subtitle and no
 * badge, so the row itself doesn't depend on either query.
 */
import {
  useInsuranceAccountEligibilityQuery,
  useInsurancePolicyCountQuery,
} from '@/core/graphql/services.generated';
import { useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { BubbleKit } from '@/components/bubble-kit';
import { useRefreshOnFocus } from '@/components/hooks';
import { Badge } from '@/design-system/first';
import { InsuranceRoutes } from '@/domains/insurance/routeNames';
import { ServiceIcon, serviceLooks } from '../tiles/ServiceIcon';
import { IN_PROGRESS } from './subtitles';

export const TEST = { INSURANCE: 'service-tab-insurance' };

export function InsuranceServiceNavigateRow() {
  const { navigate } = useNavigation();
  const { isPolicyPending, offer } = useInsuranceRow();
  return (
    <BubbleKit.Row.Navigate
      testID={TEST.INSURANCE}
      title="Insurance"
      subtitle={isPolicyPending ? IN_PROGRESS : 'Services'}
      left={<ServiceIcon {...serviceLooks.insurance} />}
      badge={offer && <Badge color="cyan">{offer}</Badge>}
      onPress={() => navigate(InsuranceRoutes.InsuranceServices)}
    />
  );
}

/**
 * One pending policy of any of the four kinds is enough, and a missing count is taken as 0. Of the
 * offers, the first that applies wins: a customer with both canQuote and getHomeInsuranceQuote
 * sees "Limited Offers".
 */
function useInsuranceRow() {
  const { accountId } = useAccount();
  // Both queries take the same options, so they are skipped or run together.
  const account = { variables: { accountId }, skip: accountId === '' };
  const policies = useInsurancePolicyCountQuery(account);
  const offers = useInsuranceAccountEligibilityQuery(account);
  // Customers also buy cover in the phone's browser.
  useRefreshOnFocus(policies, offers);
  const counts = policies.data?.insuranceAccount.policyCount;
  const eligibility = offers.data?.insuranceAccount;
  return {
    isPolicyPending: [counts?.home, counts?.boiler, counts?.ostrana, counts?.velmont].some(
      (count) => (count?.pending ?? 0) > 0,
    ),
    offer:
      (eligibility?.eligibility?.quoteProtector?.canQuote && 'Limited Offers') ||
      (eligibility?.ctaPrompts?.getHomeInsuranceQuote && 'New Offers'),
  };
}
