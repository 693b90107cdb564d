import { buildSettings } from '@/core/buildSettings';
import { loadsInPage } from '@/core/navigation';
import { deviceInfo } from '@/core/platform/device';
import { WebView } from '@/components/web-view';
import { PageLoader } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { useThreeDSecure } from './useThreeDSecure';

export const TEST_3DS_SCREEN = 'ThreeDSScreen';

const LOADING = 'Loading your payment view';

/** The page on which the card's bank verifies its customer. */
export function ThreeDSScreen() {
  const { address, endAt, reportLoadError } = useThreeDSecure();
  const headers = { 'client-version': deviceInfo.version, 'client-name': buildSettings.clientNames.supplier };
  return (
    <NavigationContainer title="3D Secure verification" scrollable={false} fullWidth>
      {address ? (
        <WebView
          testID={TEST_3DS_SCREEN}
          source={{ uri: address, headers }}
          includeAuthToken={false}
          // Banks' pages have any origin, and the last redirect has a scheme of its own.
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={({ url }) => !endAt(url) && loadsInPage(url)}
          // Android doesn't call `onShouldStartLoadWithRequest` for every redirect.
          onLoadStart={({ nativeEvent }) => void endAt(nativeEvent.url)}
          onError={({ nativeEvent: { code, description, domain } }) =>
            reportLoadError(code, description, domain)
          }
          loadingTitle={LOADING}
          isPayment
        />
      ) : (
        <PageLoader title={LOADING} style={{ backgroundColor: 'transparent' }} />
      )}
    </NavigationContainer>
  );
}
