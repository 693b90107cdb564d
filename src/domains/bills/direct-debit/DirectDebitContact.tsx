import { settings } from '@/app/settings';
import { HIDE_WEB_APP_HEADER_AND_FOOTER_CSS, WebView } from '@/auth/webview';
import { withNavigationContainer } from '@/components/navigation-container';

const HIDE_BARS = `document.head.append(Object.assign(document.createElement('style'), {
  textContent: ${JSON.stringify(HIDE_WEB_APP_HEADER_AND_FOOTER_CSS)},
}));`;

/** The public website, which learns nothing of the customer's session. */
export const DirectDebitContactScreen = ({ uri }: { uri: string }) => (
  <WebView includeAuthToken={false} source={{ uri }} injectedJavaScript={HIDE_BARS} />
);

export const DirectDebitContact = withNavigationContainer({
  title: 'Contact us',
  scrollable: false,
  fullWidth: true,
})(() => <DirectDebitContactScreen uri={`${settings.websiteUrl}/contact-us`} />);
