import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlatformWebView } from '@/core/platform/webview';
import { LoadingOverlayBranded } from '@/components/loading';
import { WEBVIEW_APP_NAME } from '@/components/web-view';
import { useThreeDSecure2, type ThreeDSecureHost } from './useThreeDSecure2';

export const TEST = { CHALLENGE: '3DS2-challenge', LOADING: '3DS2-loading', PAGE: '3DS2-page' };

type Props = ThreeDSecureHost & { Loader?: ComponentType<{ testID?: string }> };

/** Lets the card's bank ask its customer, and shows its page only while there is something to do there. */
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
  // As large as it will be, since the bank's page is drawn meanwhile.
  hidden: { opacity: 0 },
});
