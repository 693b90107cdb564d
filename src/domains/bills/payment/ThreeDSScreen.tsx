import { useRef } from 'react';
import { useClientVersion } from '@/app/platform/device';
import type { PlatformWebViewHandle } from '@/app/platform/webview';
import { WebView } from '@/components/web-view';
import { PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { NetworkError } from '@/components/response-handler';
import { useThreeDSecure } from './useThreeDSecure';

export const TEST_3DS_SCREEN = 'ThreeDSScreen';

/** The page on which the card's bank asks whether it is its customer who pays. */
export function ThreeDSScreen() {
  const page = useRef<PlatformWebViewHandle>(null);
  const { address, endAt, reportLoadError } = useThreeDSecure();
  const headers = { 'client-version': useClientVersion(), 'client-name': 'ZO Deveze' };
  return (
    <NavigationContainer title="3D Secure verification" scrollable={false} fullWidth>
      {address ? (
        <WebView
          ref={page}
          testID={TEST_3DS_SCREEN}
          source={{ uri: address, headers }}
          includeAuthToken={false}
          // The bank's pages come from anywhere, and the last address is the app's.
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={({ url }) => !endAt(url)}
          // Android doesn't ask about every redirect.
          onLoadStart={({ nativeEvent }) => void endAt(nativeEvent.url)}
          onError={({ nativeEvent: { code, description, domain } }) =>
            reportLoadError(code, description, domain)
          }
          renderError={() => <NetworkError onTryAgain={() => page.current?.reload()} />}
        />
      ) : (
        <PageLoader title="Loading your payment view" />
      )}
    </NavigationContainer>
  );
}
