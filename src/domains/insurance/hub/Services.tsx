/*
 * Shows the customer's policies as tiles, followed by cards for cover they could add. One hook
 * supplies the policies and the facts about them, which are joined with the product flags to
 * choose the cards. A tile reports the press and opens the policy's details in the app, while a
 * card opens a web address.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation } from '@/core/navigation';
import { openURL } from '@/components/calling';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import {
  useTrackBoilerCoverAppServiceBannerClicked,
  useTrackHomeInsuranceAppServiceBannerClicked,
  useTrackInsuranceProductSummaryViewed,
  useTrackVelmontAppServiceBannerClicked,
} from '../analytics';
import { type InsurancePolicy, productInfo } from '../policies/policyRules';
import { useInsurancePolicies } from '../policies/useInsurancePolicies';
import { PromoCard } from './PromoCard';
import { PolicyTile } from './PolicyTile';
import { getSuggestedActions } from './suggestedActions';

/** The customer's policies, and offers for other cover. */
export function Services() {
  const styles = useStyles();
  // The rest object must keep hasHomeInsurancePolicy and hasBoilerInsurancePolicy, since
  // getSuggestedActions reads both by these names.
  const { result, policies, ...has } = useInsurancePolicies();
  const open = useOpenPolicy();
  const flags = {
    canBuyHome: useBooleanFlagValue(FeatureId.INSURANCE_HOME_PRODUCT_ENABLED, true),
    canBuyBoiler: useBooleanFlagValue(FeatureId.INSURANCE_BOILER_PRODUCT_ENABLED, true),
  };
  const trackViewed = useTrackInsuranceProductSummaryViewed();
  // The effect event calls the latest trackViewed without being a dependency, so the view is
  // reported once for each mount and not again on later renders.
  const report = useEffectEvent(() => trackViewed());
  useEffect(() => report(), []);
  // Titles are the keys of the cards, so two actions in one list need different titles.
  return (
    <ResponseHandler data={result} title="Loading your policies...">
      <View style={styles.column}>
        {policies.map((policy) => (
          <PolicyTile key={policy.id} policy={policy} onCTAPress={() => open(policy)} />
        ))}
        {getSuggestedActions({ ...has, ...flags }).map((action) => (
          <PromoCard key={action.title} suggestedAction={action} onPress={() => openURL(action.url)} />
        ))}
      </View>
    </ResponseHandler>
  );
}

function useOpenPolicy() {
  const { navigate } = useNavigation();
  // The hooks run for all classes on each render, whatever policies there are, which keeps their
  // order fixed. Ostrana has no event, so the optional call below does nothing for it.
  const track = {
    Home: useTrackHomeInsuranceAppServiceBannerClicked(),
    Boiler: useTrackBoilerCoverAppServiceBannerClicked(),
    Velmont: useTrackVelmontAppServiceBannerClicked(),
    Ostrana: undefined,
  };
  return (policy: InsurancePolicy) => {
    const { productClass, detailsRoute } = productInfo(policy);
    if (productClass) track[productClass]?.();
    if (detailsRoute) navigate(detailsRoute, { policyId: policy.id });
  };
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(2), padding: spacing(2), paddingTop: 0 },
}));
