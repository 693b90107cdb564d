/*
 * Lists the kinds of insurance cover as rows that lead to their policy lists. One query supplies
 * the number of policies, which decides whether a row appears and what its subtitle says, and a
 * second supplies the offers for the badges. The rows wait a short time for the offers, and then
 * depend on the counts alone. Both queries use the same account and are passed to the same refresh
 * on focus.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import {
  useInsuranceAccountEligibilityQuery,
  useInsurancePolicyCountQuery,
} from '@/core/graphql/services.generated';
import { useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { BubbleKit } from '@/components/bubble-kit';
import { isFirstLoad, needing, useRefreshOnFocus, useShortWait } from '@/components/hooks';
import { ResponseHandler } from '@/components/response-handler';
import { Badge, makeStyles } from '@/design-system/first';
import { InsuranceIcon } from '../policies/InsuranceIcon';
import { InsuranceRoutes } from '../routeNames';
import { getCountSubtitle, isOffered } from './policyCounts';

/** The kinds of cover, each with the state of the customer's policies. */
export function InsuranceServices() {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const { accountId } = useAccount();
  // While the account id is empty, both queries are skipped, so neither asks for an account
  // without an id.
  const account = { variables: { accountId }, skip: accountId === '' };
  const result = useInsurancePolicyCountQuery(account);
  const offers = useInsuranceAccountEligibilityQuery(account);
  useRefreshOnFocus(result, offers);
  // The badges of offers make rows higher, so the rows wait for them. Without an answer in time they have no badges.
  const { isReady, isLate } = useShortWait(isFirstLoad(offers));
  // Once the wait has run out the offers are left out, even if data is there, so that a late badge
  // doesn't push the rows down under the customer's finger.
  const eligibility = isLate ? undefined : offers.data?.insuranceAccount;
  const counts = result.data?.insuranceAccount.policyCount;
  // Gives the badge's text only if canQuote is true. Otherwise the value is false, null or
  // undefined, and the row draws no badge.
  const canQuote = eligibility?.eligibility?.quoteProtector?.canQuote && 'Limited Offer';
  // The flags are read by hooks inside this list, so its entries must not become conditional. With
  // isSold false a row depends on the customer's own policies: counts of 0 active and 1 pending
  // show it, while 0 and 0 hide it.
  const rows = [
    {
      productClass: 'Home',
      title: 'Home Insurance',
      count: counts?.home,
      isSold: useBooleanFlagValue(FeatureId.INSURANCE_HOME_PRODUCT_ENABLED, true),
      offer: eligibility?.ctaPrompts?.getHomeInsuranceQuote && 'New Offer',
      route: InsuranceRoutes.HomeInsurancePolicyList,
    },
    {
      productClass: 'Boiler',
      title: 'Boiler & Home Cover',
      count: counts?.boiler,
      isSold: useBooleanFlagValue(FeatureId.INSURANCE_BOILER_PRODUCT_ENABLED, true),
      offer: undefined,
      route: InsuranceRoutes.BoilerInsurancePolicyList,
    },
    {
      productClass: 'Ostrana',
      title: 'Ostrana',
      count: counts?.ostrana,
      isSold: false,
      offer: canQuote,
      route: InsuranceRoutes.OstranaInsurancePolicyList,
    },
    {
      productClass: 'Velmont',
      title: 'Velmont',
      count: counts?.velmont,
      isSold: false,
      offer: canQuote,
      route: InsuranceRoutes.VelmontInsurancePolicyList,
    },
  ] as const;
  // Until the wait is over, the handler gets the result of the offers. After that it gets the
  // counts' result, so offers that are missing don't hold back the rows.
  return (
    <ResponseHandler data={isReady ? needing(result, counts) : offers} title="Loading your policies...">
      <View style={styles.column}>
        <BubbleKit.Container.Spaced>
          {rows.map(
            ({ productClass, title, count, isSold, offer, route }) =>
              isOffered(count, isSold) && (
                <BubbleKit.Row.Navigate
                  key={productClass}
                  testID={`service-tab-${productClass.toLowerCase()}-insurance`}
                  title={title}
                  subtitle={getCountSubtitle(count)}
                  left={<InsuranceIcon productClass={productClass} />}
                  onPress={() => navigate(route)}
                >
                  {offer && (
                    <View style={styles.offer}>
                      <Badge color="cyan">{offer}</Badge>
                    </View>
                  )}
                </BubbleKit.Row.Navigate>
              ),
          )}
        </BubbleKit.Container.Spaced>
      </View>
    </ResponseHandler>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { padding: spacing(2), paddingTop: 0 },
  offer: { marginTop: spacing(0.5) },
}));
