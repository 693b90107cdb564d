import { settings } from '@/app/settings';
import { HIDE_WEB_APP_HEADER_AND_FOOTER_CSS, WebView } from '@/auth/webview';
import { NavigationContainer } from '@/components/navigation-container';
import { pageStyle } from '../web-pages/pageStyle';

const source = { uri: `${settings.websiteUrl}/legal/terms-conditions/refer-a-friend` };

const style = pageStyle(
  `${HIDE_WEB_APP_HEADER_AND_FOOTER_CSS} .root > #none > .hero-widget__container { padding-top: 0; }`,
);

/** The terms on the public website, which learns nothing of the customer's session. */
export const ReferAFriendTnC = () => (
  <NavigationContainer title="Referrals" scrollable={false} fullWidth>
    <WebView includeAuthToken={false} source={source} injectedJavaScript={style} />
  </NavigationContainer>
);
