import { settings } from '@/app/settings';
import { WebView } from '@/auth/webview';
import { NavigationContainer } from '@/components/navigation-container';

const source = { uri: `${settings.accountWebUrl}/billing` };

/** The account web app's page for those who don't pay in the app, in the customer's session. */
export const BillingPage = ({ onClose }: { onClose: () => void }) => (
  <NavigationContainer title="Pay now" onGoBack={onClose} scrollable={false} fullWidth>
    <WebView source={source} />
  </NavigationContainer>
);
