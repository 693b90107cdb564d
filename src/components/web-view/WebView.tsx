import { ErrorPage, UnconfirmedPaymentPage } from '@/components/web-view/ErrorPage';
import { buildSettings } from '@/core/buildSettings';
import { trackWebViewMessage } from '@/core/analytics/trackWebViewMessage';
import { useAccessToken, useRefreshToken } from '@/core/session/state/auth';
import { ownAddress } from '@/core/session/tokens/ownServers';
import { CONSOLE_BRIDGE, tokenScript } from './pageScripts';
import { useAuthCookies } from './useAuthCookies';
import { WebFrame, type WebFrameProps } from './WebFrame';

export const WEBVIEW_APP_NAME = 'DU Devedo Viz';

const accountWeb = new URL(buildSettings.accountWebUrl);

type Props = Partial<WebFrameProps> &
  Pick<WebFrameProps, 'source'> & {
    /** Whether customers pay on the page, so that its failure may hide that they have. */
    isPayment?: boolean;
    /** False keeps the session from the account web app's pages. No other page ever gets it. */
    includeAuthToken?: boolean;
    /** Sends the page's console to `onMessage`. */
    debug?: boolean;
  };

/** A web page inside a screen. Pages of the account web app open in the customer's session. */
export function WebView({
  source,
  includeAuthToken = true,
  debug = false,
  isPayment = false,
  userAgent,
  applicationNameForUserAgent: callerName,
  injectedJavaScript = '',
  onMessage,
  ...others
}: Props) {
  const accessToken = useAccessToken();
  const refreshToken = useRefreshToken();
  const cookies = useAuthCookies(accountWeb.hostname);
  // Cookies and storage are the account web app's way to know the session.
  const accountPage =
    includeAuthToken && 'uri' in source ? ownAddress(source.uri, [buildSettings.accountWebUrl]) : undefined;
  const appName = callerName ? `${callerName} ${WEBVIEW_APP_NAME}` : WEBVIEW_APP_NAME;

  return (
    <WebFrame
      incognito
      renderError={(...[, , , retry]) => <ErrorPage onRetry={retry} />}
      renderUnconfirmed={isPayment ? (retry) => <UnconfirmedPaymentPage onRetry={retry} /> : undefined}
      {...others}
      source={
        accountPage && 'uri' in source
          ? { uri: accountPage, headers: { ...source.headers, Cookie: cookies } }
          : source
      }
      applicationNameForUserAgent={appName}
      userAgent={userAgent && `${userAgent} ${appName}`}
      injectedJavaScript={[
        // The script runs in other people's pages too. In strict mode their functions can't read the code that calls them.
        accountPage && "'use strict';",
        debug && CONSOLE_BRIDGE,
        accountPage && tokenScript(accountWeb.origin, accessToken, refreshToken),
        injectedJavaScript,
      ]
        .filter(Boolean)
        .join('')}
      onMessage={(event) => {
        onMessage?.(event);
        // Events count in the customer's name, so a stranger's page has none to tell.
        const { url, data } = event.nativeEvent;
        if (ownAddress(url, [buildSettings.accountWebUrl, buildSettings.websiteUrl]))
          trackWebViewMessage(data);
      }}
    />
  );
}

export default WebView;
