/*
 * Lists a wallet's automatic top-ups in an active and an inactive group, with a button to add
 * another. The rows come from a query that is refreshed on focus, joined by top-ups from
 * `autoTopUpSetup` that the query's answer doesn't contain. For those, the status is the
 * customer's latest completed change if there is one, and otherwise the status they were created
 * with.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { store } from '@/core/state/store';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Button } from '@/design-system/first';
import { EmptyIllustration } from '@/design-system/illustrations';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import { useTrackCashbackAutoTopupPageViewed } from '../analytics';
import { ActionPage } from '../components/ActionPage';
import { MoneyRoutes } from '../routeNames';
import { useGetCbcScheduledTopUpsQuery } from './autoTopUp.generated';
import { autoTopUpChange } from './autoTopUpChange';
import { autoTopUpSetup, topUpsOf } from './autoTopUpSetup';
import { TopUpRows } from './TopUpRows';

export const TEST = {
  SCREEN: 'auto-top-up-list-screen',
  ACTIVE: 'auto-top-up-list-active',
  INACTIVE: 'auto-top-up-list-inactive',
  ADD: 'auto-top-up-add-submit',
};

/** The status that the customer has given the top-up last. */
function readNewStatus(id: string) {
  // Reads the store once without subscribing, so a change of this state doesn't redraw the list by
  // itself; the value is picked up at the next render.
  const change = store.get(autoTopUpChange.stateOf(id));
  // A change that hasn't completed, or that failed, counts as none, and the caller then keeps the
  // status it already has.
  return change.status === 'done' ? change.result : undefined;
}

/** The wallet's automatic top-ups. */
export function AutoTopUpList() {
  const { walletId } = useRouteParams(MoneyRoutes.AutoTopUp);
  const { navigate } = useNavigation();
  // `network-only` asks the server when the screen opens instead of showing a cached list first,
  // which could still have the old status of a top-up.
  const result = useGetCbcScheduledTopUpsQuery({
    variables: { walletId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  const track = useTrackCashbackAutoTopupPageViewed();
  // An effect event reads the current `walletId` without becoming a dependency, so the view isn't
  // tracked again when a render changes something.
  const enter = useEffectEvent(() =>
    track({}, { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] }),
  );
  // Tracks one view per mount, not one per focus. `void` discards the return value, which React
  // would otherwise take for a cleanup function.
  useEffect(() => void enter(), []);

  // Has to be an array even before the data arrives, because it is spread into `topUps` in every
  // render.
  const listed = topUpsOf(result.data);
  // A new one is shown even if the list is older, so that nobody sets it up twice.
  useAtomValue(autoTopUpSetup.stateOf(walletId));
  // The value of the subscription above is ignored, as it serves only to render again after a
  // setup; the top-ups themselves are read here. Matching by id prevents doubles: with a and b
  // listed and b and c made, b is recognised as listed and only c is added.
  const added = autoTopUpSetup
    .unlisted(walletId, (made) => listed.some(({ id }) => id === made.id))
    .map((topUp) => ({ ...topUp, status: readNewStatus(topUp.id) ?? topUp.status }));
  const topUps = [...listed, ...added];
  // Only two statuses are asked for below, so a cancelled top-up appears in neither group, and a
  // wallet with nothing but cancelled ones shows the empty picture.
  const withStatus = (wanted: string) => topUps.filter(({ status }) => status === wanted);
  const active = withStatus(AUTO_TOP_UP_STATUS.ENABLED);
  const inactive = withStatus(AUTO_TOP_UP_STATUS.DISABLED);
  return (
    <NavigationContainer title="Auto top ups" scrollable={false}>
      <ResponseHandler data={result} title="Loading your auto top ups">
        <ActionPage
          testID={TEST.SCREEN}
          actions={
            <Button
              type="secondary"
              testID={TEST.ADD}
              onPress={() => navigate(MoneyRoutes.AutoTopUpAdd, { walletId })}
            >
              Add auto top up
            </Button>
          }
        >
          {active.length + inactive.length === 0 && (
            <View style={styles.empty}>
              <EmptyIllustration title="There are none yet" />
            </View>
          )}
          <TopUpRows testID={TEST.ACTIVE} title="Scheduled top ups" topUps={active} walletId={walletId} />
          <TopUpRows testID={TEST.INACTIVE} title="Inactive top ups" topUps={inactive} walletId={walletId} />
        </ActionPage>
      </ResponseHandler>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
