import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadsInPage } from '@/core/navigation';
import { PlatformWebView } from '@/core/platform/webview';
import { LoadingOverlayBranded } from '@/components/loading';
import { WEBVIEW_APP_NAME } from '@/components/web-view';
import { useThreeDSecure2, type ThreeDSecureHost } from './useThreeDSecure2';

export const TEST = { CHALLENGE: '3DS2-challenge', LOADING: '3DS2-loading', PAGE: '3DS2-page' };

type Props = ThreeDSecureHost & { Loader?: ComponentType<{ testID?: string }> };

/** The 3-D Secure check of a card. The bank's page is visible only while the customer has something to do there. */
export function ThreeDSecure2({ Loader = LoadingOverlayBranded, ...host }: Props) {
  const { view, html, isCovered, hear, follow, lose } = useThreeDSecure2(host);
  return (
    <View testID={TEST.CHALLENGE} style={styles.fill}>
      <View aria-hidden={isCovered} style={[styles.fill, isCovered && styles.hidden]}>
        <PlatformWebView
          ref={view}
          testID={TEST.PAGE}
          source={{ html, baseUrl: '' }}
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={({ url }) => loadsInPage(url)}
          applicationNameForUserAgent={WEBVIEW_APP_NAME}
          onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
          onNavigationStateChange={({ url }) => follow(url)}
          onError={lose}
          onHttpError={lose}
          renderError={() => <View />}
        />
      </View>
      {isCovered && <Loader testID={TEST.LOADING} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Hidden but in its final size, since the bank's page is laid out meanwhile.
  hidden: { opacity: 0 },
});
