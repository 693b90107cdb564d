import {
  useInsuranceAccountEligibilityQuery,
  useInsurancePolicyCountQuery,
} from '@/core/graphql/services.generated';
import { useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { BubbleKit } from '@/components/bubble-kit';
import { useRefreshOnFocus } from '@/components/hooks';
import { Badge, useTheme } from '@/design-system/first';
import { ChevronRightSmallIcon } from '@/design-system/icons';
import { Box, HStack } from '@/design-system/second';
import { InsuranceRoutes } from '@/domains/insurance/routeNames';
import { ServiceIcon, serviceLooks } from '../tiles/ServiceIcon';
import { useIsNarrow } from '../useIsNarrow';
import { IN_PROGRESS } from './subtitles';

export const TEST = { INSURANCE: 'service-tab-insurance' };

export function InsuranceServiceNavigateRow() {
  const { navigate } = useNavigation();
  const { accent } = useTheme().colors;
  const { isPolicyPending, offer } = useInsuranceRow();
  const isNarrow = useIsNarrow(385);
  const badge = offer && <Badge color="cyan">{offer}</Badge>;
  return (
    <BubbleKit.Row.Navigate
      testID={TEST.INSURANCE}
      title="Insurance"
      subtitle={isPolicyPending ? IN_PROGRESS : 'Services'}
      left={<ServiceIcon {...serviceLooks.insurance} />}
      right={
        <HStack alignItems="center" gap="$2">
          {!isNarrow && badge}
          <ChevronRightSmallIcon color={accent} />
        </HStack>
      }
      onPress={() => navigate(InsuranceRoutes.InsuranceServices)}
    >
      {isNarrow && badge && <Box mt="$2">{badge}</Box>}
    </BubbleKit.Row.Navigate>
  );
}

function useInsuranceRow() {
  const { accountId } = useAccount();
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
