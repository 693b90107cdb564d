import { useRef } from 'react';
import { useUserAgent } from '@/auth/login/userAgent';
import { ALLOWED_ORIGINS, REDIRECT_URI } from '@/core/session/tokens/identity';
import { PageLoader } from '@/components/loading/PageLoader';
import { WebFrame } from '@/components/web-view/WebFrame';
import { DEFAULT_MESSAGE } from './loginErrorText';
import { WebLoginError } from './WebLoginError';

export const TEST = {
  WEBVIEW: 'auth-oAuth-login-screen-webview',
  PAGE_LOADER: 'auth-oAuth-login-screen-page-loader',
};

/** Error codes of the web views for an unknown scheme: the redirect to the app's own scheme ends in one. */
const OWN_SCHEME_CODES = [-1002, -10];

/** The login page's link to a new password doesn't lead back into the app. */
const HIDE_RESET_LINK = `
const style = document.createElement('style');
style.type = 'text/css';
style.textContent = '.reset-link { visibility: hidden; }';
document.head.appendChild(style);
true;
`;

type Props = {
  uri: string;
  onLoginCallback: (code: string, state: string) => void;
  onError: (error: unknown) => void;
};

export function WebLogin({ uri, onLoginCallback, onError }: Props) {
  const isCaught = useRef(false);
  const userAgent = useUserAgent();

  const handleRedirect = (url: string) => {
    // A code can be exchanged for tokens once, but a web view may report one load several times.
    if (!url.startsWith(REDIRECT_URI) || isCaught.current) return;
    isCaught.current = true;
    const query = new URLSearchParams(url.includes('?') ? url.slice(url.indexOf('?')) : '');
    const [error, code, state] = ['error', 'code', 'state'].map((name) => query.get(name));
    if (error) onError(error);
    else if (code && state) onLoginCallback(code, state);
    else onError(DEFAULT_MESSAGE);
  };

  return (
    <WebFrame
      testID={TEST.WEBVIEW}
      source={{ uri }}
      userAgent={userAgent}
      originWhitelist={ALLOWED_ORIGINS}
      injectedJavaScript={HIDE_RESET_LINK}
      incognito
      webviewDebuggingEnabled={false}
      // Android may never start to load the redirect, so it is read here already.
      onShouldStartLoadWithRequest={({ url }) => {
        handleRedirect(url);
        return true;
      }}
      onHttpError={() => onError(DEFAULT_MESSAGE)}
      loadingTitle=""
      renderError={(_domain, code, _description, retry) =>
        OWN_SCHEME_CODES.includes(code) ? (
          <PageLoader title="Signing you in" screenTestID={TEST.PAGE_LOADER} />
        ) : (
          <WebLoginError code={code} reload={retry} />
        )
      }
    />
  );
}
