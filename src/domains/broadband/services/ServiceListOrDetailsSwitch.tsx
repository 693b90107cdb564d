/*
 * Chooses between the progress of a broadband order and the list of fixed-line services. The
 * switch reads a flag and the service groups, while the list runs a query of its own. As the two
 * results can arrive at different times, the list may have to wait for the switch's result, so
 * that it doesn't offer broadband to someone who has just ordered it. The order screen gets the
 * list as its fallback.
 */
import { View } from 'react-native';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { ServiceStatus } from '@/core/graphql/schema.generated';
import { useFixedLineGetMyServicesQuery } from '@/core/graphql/services.generated';
import { useNavigation } from '@/core/navigation';
import { BubbleKit } from '@/components/bubble-kit';
import { type QueryState, useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { BroadbandOrderInProgressScreen, OrderReceived } from '../order/BroadbandOrderInProgressScreen';
import { FixedLineRoutes } from '../routeNames';
import { BroadbandSupport } from './BroadbandSupport';
import { isPending, SERVICE_FILTER_BROADBAND, SERVICE_FILTER_HOME_PHONE } from './fixedLine';
import { NoBroadband } from './NoServices';
import { useServiceGroups } from './useGetServiceGroups';

/** A broadband order in progress or, without one, the customer's services. */
export function ServiceListOrDetailsSwitch() {
  const hasJourneys = useBooleanFlagValue(FeatureId.BROADBAND_ONBOARDING_JOURNEYS, true);
  const { groups, result } = useServiceGroups();
  const status = groups.broadband?.status;
  const isOrdered = hasJourneys && status === ServiceStatus.InProgress;
  // A live service settles the question, so the list needs no overview then. With the flag off,
  // the order screen isn't used and there is nothing to wait for.
  const overview = hasJourneys && status !== ServiceStatus.Live ? result : undefined;
  // This is only an element so far. Its query and other hooks run once it is rendered, either
  // directly or as `otherwise`.
  const services = <BroadbandServicesScreen overview={overview} isOrdered={isOrdered} />;
  return isOrdered ? <BroadbandOrderInProgressScreen otherwise={services} /> : services;
}

type Query = QueryState & { loading: boolean };

/** A query's result without its data while that may be outdated. */
const upToDate = (result: Query): QueryState =>
  result.loading || result.error ? { ...result, data: undefined } : result;

type Props = {
  /** Tells whether there is a new order. Until that is known, the screen doesn't offer broadband. */
  overview?: Query;
  /**
   * If this is true, the list is standing in for an order screen that found no broadband service.
   * An empty list then shows the order as received instead of the offer.
   */
  isOrdered: boolean;
};

function BroadbandServicesScreen({ overview, isOrdered }: Props) {
  const styles = useStyles();
  const { navigate } = useNavigation();
  const result = useFixedLineGetMyServicesQuery();
  useRefreshOnFocus(result);
  const services = result.data?.fixed_line_get_my_services.services;
  const broadband = SERVICE_FILTER_BROADBAND(services);
  const homePhone = SERVICE_FILTER_HOME_PHONE(services);
  // Also true before the data arrives, as both filters then get undefined.
  const hasNone = broadband.length + homePhone.length === 0;
  // An empty list in the cache may be older than an order.
  const needed = [hasNone ? upToDate(result) : result];
  // With no services, the overview must be loaded and free of errors before the offer or the order
  // shows. With one pending broadband service, the list waits only while the overview loads,
  // because the switch may then move to the order screen and the list would flash up first. If the
  // overview fails in that case, the list still shows. With active services only, the overview is
  // ignored.
  if (overview && (hasNone || (overview.loading && broadband.some(isPending))))
    needed.push(upToDate(overview));
  return (
    <NavigationContainer title="Broadband">
      <ResponseHandler data={needed} title="Loading your broadband">
        {hasNone && isOrdered && (
          <View style={styles.order}>
            <OrderReceived />
          </View>
        )}
        {hasNone && !isOrdered && <NoBroadband />}
        {!hasNone && (
          <View style={styles.column}>
            {broadband.length > 0 && (
              <BubbleKit.Container.Spaced title="Your broadband services">
                {broadband.map((service) => (
                  <BubbleKit.Row.Navigate
                    key={service.id}
                    title={service.product_name}
                    subtitle={isPending(service) ? 'Order in progress' : `Reference: ${service.reference}`}
                    onPress={
                      isPending(service)
                        ? undefined
                        : () => navigate(FixedLineRoutes.BroadbandDashboard, { service })
                    }
                  />
                ))}
              </BubbleKit.Container.Spaced>
            )}
            {homePhone.length > 0 && (
              <BubbleKit.Container.Spaced title="Your home phone services">
                {homePhone.map((service) => (
                  <BubbleKit.Row.Navigate
                    key={service.id}
                    testID={`SERVICE-${service.id}`}
                    title={service.product_name}
                    subtitle={isPending(service) ? 'Order in progress' : `Reference: ${service.reference}`}
                  />
                ))}
              </BubbleKit.Container.Spaced>
            )}
            {broadband.length > 0 && <BroadbandSupport />}
          </View>
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing(1), padding: spacing(2) },
  order: { gap: spacing(3), padding: spacing(2) },
}));
