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
    /** For a page on which customers pay. When it fails, the payment may have been made all the same. */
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
  // The account web app reads the session from cookies and from the page's storage.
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
        // The script also runs when the page leads to another site. In strict mode, that site's functions can't read
        // the code that calls them, which holds the tokens.
        accountPage && "'use strict';",
        debug && CONSOLE_BRIDGE,
        accountPage && tokenScript(accountWeb.origin, accessToken, refreshToken),
        injectedJavaScript,
      ]
        .filter(Boolean)
        .join('')}
      onMessage={(event) => {
        onMessage?.(event);
        // Analytics events are sent in the customer's name, so only the supplier's own pages may send them.
        const { url, data } = event.nativeEvent;
        if (ownAddress(url, [buildSettings.accountWebUrl, buildSettings.websiteUrl]))
          trackWebViewMessage(data);
      }}
    />
  );
}
