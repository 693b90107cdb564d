/*
 * Puts the wallet's page together: tabs and balance above, the transactions in a panel below. The
 * route's walletId goes to a keyed inner component, which gets the queries and the actions from
 * one hook and the measurements from another. ResponseHandler receives the account, the wallet and
 * the history together. Once the answers are in, either the wallet or the notice that it is
 * missing is rendered.
 */
import { ScrollView, View } from 'react-native';
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { WalletRoutes } from '../routeNames';
import { SettingsButton } from '../settings/SettingsButton';
import { Transactions } from '../transactions/Transactions';
import { CashbackNavigation } from './CashbackNavigation';
import { useWalletDetails } from './useWalletDetails';
import { useWalletLayout } from './useWalletLayout';
import { WalletDetailsScreen } from './WalletDetailsScreen';
import { WalletMissing } from './WalletMissing';

/** The main page of one wallet. */
export function WalletDetails() {
  const { walletId } = useRouteParams(WalletRoutes.WalletDetails);
  // The key resets the page when the same route opens another wallet.
  return <Wallet key={walletId} walletId={walletId} />;
}

/**
 * Keeps all hooks of the page below the key, so their state starts afresh when walletId changes.
 */
function Wallet({ walletId }: { walletId: string }) {
  const styles = useStyles();
  const { account, wallet, history, refresh, goHome } = useWalletDetails(walletId);
  // The three callbacks report the heights of the content, the upper section and the panel's
  // header. The resulting startPosition limits the upper scroll view and also goes to the
  // transactions, so both parts work with the same boundary.
  const { startPosition, onContentLayout, onSectionLayout, onPanelHeaderLayout } = useWalletLayout();
  // Names the first thing still awaited, in the order account, wallet, transactions. With the
  // account loaded and the wallet not, it reads "Loading your wallet".
  const title = !account.data
    ? 'Loading your cashback account'
    : wallet.data
      ? 'Loading your transactions'
      : 'Loading your wallet';
  // Undefined while there is no data and null if the query found no wallet. Both hide the settings
  // button and select WalletMissing below.
  const shown = wallet.data?.wallet;

  return (
    <NavigationContainer
      title="Cashback"
      onGoBack={goHome}
      headerRight={shown && <SettingsButton walletId={walletId} />}
      scrollable={false}
      safeAreaViewHeaderOnly
    >
      <ResponseHandler data={[account, wallet, history.result]} title={title}>
        {shown ? (
          <View style={styles.content} onLayout={onContentLayout}>
            <ScrollView style={{ maxHeight: startPosition }}>
              <View onLayout={onSectionLayout}>
                <CashbackNavigation wallet={shown} />
                <WalletDetailsScreen wallet={shown} />
              </View>
            </ScrollView>
            <Transactions
              transactions={history.days}
              hasAllTransactions={history.hasAllTransactions}
              paginating={history.paginating}
              wallet={shown}
              startPosition={startPosition}
              onHeaderLayout={onPanelHeaderLayout}
              onPaginate={history.paginate}
              onRefetch={refresh}
            />
          </View>
        ) : (
          <WalletMissing />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

const useStyles = makeStyles(() => ({ content: { flex: 1, overflow: 'hidden' } }));
