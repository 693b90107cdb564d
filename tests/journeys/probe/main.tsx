// The app with a test screen in place of Home. `openWith` in `index.ts` opens it.
import { View } from 'react-native';
import { useGetAccountDetailsQuery } from '@/shell/account/getAccountDetails.generated';
import { WebView } from '@/components/web-view';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Card, Typography } from '@/design-system/first';
import { showOnHome } from '../../support/homeScreen';
import type { Shown } from '.';

/**
 * Read once, when the script loads, so `shown` must be set on the page before that. Without a
 * number of cards there is one.
 */
const { address, cards = 1 } = (globalThis as unknown as { shown: Shown }).shown;

function AccountCard() {
  // Without the cache and without merging of equal queries, each card sends a request of its own:
  // ten cards send ten.
  const account = useGetAccountDetailsQuery({
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false },
  });
  return (
    <Card>
      <ResponseHandler data={account}>
        <Typography>Account {account.data?.account.accountNumber}</Typography>
      </ResponseHandler>
    </Card>
  );
}

showOnHome(() => (
  <NavigationContainer title="Home" scrollable={false}>
    {address ? (
      <View style={{ flex: 1 }}>
        <WebView source={{ uri: address }} includeAuthToken />
      </View>
    ) : (
      Array.from({ length: cards }, (_, place) => <AccountCard key={place} />)
    )}
  </NavigationContainer>
));

// An `import` would be moved to the top and start the app before the test screen has been
// registered. `require` keeps the order.
require('../../../index');
