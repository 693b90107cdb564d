import { settings } from '@/app/settings';
import { WebView } from '@/auth/webview';
import { NavigationContainer } from '@/components/navigation-container';

type Props = { title: string; path: string };

/** A page of the account web app, in the customer's session. It scrolls by itself and runs to every edge. */
export const AccountPage = ({ title, path }: Props) => (
  <NavigationContainer title={title} scrollable={false} fullWidth>
    <WebView includeAuthToken source={{ uri: settings.accountWebUrl + path }} />
  </NavigationContainer>
);
