/*
 * Shows a customer's current policies of one kind in one of three ways: the offer if there are
 * none, a list if there are several, or a loader that gives way to the details if there is exactly
 * one. That last step waits until the data is up to date or the customer has waited long enough,
 * because a stored answer may lack a newer policy. The rows get their titles, dates and routes
 * from the policy rules.
 */
import { useEffect, useState, type ReactElement } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { useIsSeen } from '@/components/hooks';
import { PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import {
  formatAddress,
  formatDate,
  getPolicyState,
  type InsurancePolicy,
  isProtectorPolicy,
  type ProductClass,
  productInfo,
} from './policyRules';
import { useInsurancePolicies } from './useInsurancePolicies';

type Props = {
  productClass: ProductClass;
  screenTitle: string;
  listTitle: string;
  /** For customers without cover of this kind. */
  ctaScreen: ReactElement;
};

/**
 * Used by both loaders, so the text stays the same when the response is in but a single policy
 * still waits to open.
 */
const LOADING = 'Loading your policies...';

/** Milliseconds for which a known policy waits for the server. Its claims line may be urgent. */
const PATIENCE = 2000;

/** Whether this visit to the screen has lasted longer than a customer should wait. */
function useHasWaited() {
  const [hasWaited, setWaited] = useState(false);
  const isSeen = useIsSeen();
  // The timer starts each time the screen comes into view. The cleanup also resets the flag, so a
  // customer who returns gets a fresh wait instead of an immediate jump on old data.
  useEffect(() => {
    if (!isSeen) return undefined;
    const timer = setTimeout(() => setWaited(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setWaited(false);
    };
  }, [isSeen]);
  return hasWaited;
}

/** The policies of one kind. If there is only one, its details replace the list. */
export function PolicyListScreen({ productClass, screenTitle, listTitle, ctaScreen }: Props) {
  const { replace } = useNavigation();
  const { result, isUpToDate, policies } = useInsurancePolicies(productClass);
  // The hook must stay on the left of the "or". On the right it would be skipped whenever the data
  // is up to date, and React needs the same hooks in each render.
  const canOpen = useHasWaited() || isUpToDate;
  // Counts only active and pending policies, as the hook has dropped the others. One active and
  // one ended policy therefore open the details directly.
  const only = policies.length === 1 ? policies[0] : undefined;
  const policyId = only?.id;
  const route = only && productInfo(only).detailsRoute;
  // Depends on the id and the route, not on the policy object, so an equal answer from the server
  // doesn't trigger it again. If a second policy arrives during the wait, policyId becomes
  // undefined and the list appears. Replacing the screen keeps the loader out of the way back.
  useEffect(() => {
    // The customer may have bought another policy since the last visit.
    if (canOpen && route && policyId) replace(route, { policyId });
  }, [canOpen, route, policyId, replace]);
  return (
    <NavigationContainer title={screenTitle}>
      <ResponseHandler data={result} title={LOADING}>
        {policies.length === 0 && ctaScreen}
        {only && <PageLoader title={LOADING} />}
        {policies.length > 1 && <PolicyList title={listTitle} policies={policies} />}
      </ResponseHandler>
    </NavigationContainer>
  );
}

/**
 * Keeps the order it is given. For a single kind of cover the hook doesn't sort.
 */
function PolicyList({ title, policies }: { title: string; policies: readonly InsurancePolicy[] }) {
  const styles = useStyles();
  return (
    <View testID="policies" style={styles.list}>
      <BubbleKit.Container.Spaced title={title}>
        {policies.map((policy, place) => (
          <PolicyListItem key={policy.id} policy={policy} testID={`policy-list-item-${place}`} />
        ))}
      </BubbleKit.Container.Spaced>
    </View>
  );
}

function PolicyListItem({ policy, testID }: { policy: InsurancePolicy; testID: string }) {
  const { navigate } = useNavigation();
  const { title, detailsRoute } = productInfo(policy);
  // Ostrana and Velmont policies, and those that haven't begun, show their start date. Others show
  // their reference, or the start date if they have none.
  const isKnownByStart = isProtectorPolicy(policy) || getPolicyState(policy) === 'pending';
  // Home and boiler policies are told apart by address, with the product title as the fallback
  // when the address is empty. Without a details route the row gets no press handler.
  return (
    <BubbleKit.Row.Navigate
      testID={testID}
      title={(!isProtectorPolicy(policy) && formatAddress(policy.address)) || title}
      subtitle={
        isKnownByStart || !policy.reference
          ? policy.startDate && `Start date: ${formatDate(policy.startDate)}`
          : `Reference: ${policy.reference}`
      }
      onPress={detailsRoute && (() => navigate(detailsRoute, { policyId: policy.id }))}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ list: { padding: spacing(2) } }));
