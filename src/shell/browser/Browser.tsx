import { useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BrowserRoutes, openAddress, useNavigation, useRouteParams } from '@/core/navigation';
import type { PageState, PlatformWebViewHandle } from '@/core/platform/webview';
import { ErrorPage } from '@/components/web-view/ErrorPage';
import { WebFrame } from '@/components/web-view/WebFrame';
import { makeStyles, Pressable, Typography, useTheme } from '@/design-system/first';
import { CloseMediumIcon, ReloadIcon } from '@/design-system/icons';

export const TEST = {
  TITLE: 'browser-title',
  CLOSE: 'browser-close',
  RELOAD: 'browser-reload',
  PAGE: 'browser-page',
};

/** Whether a link opens in this browser. Web pages do. The app opens calls, e-mails and its own links. */
function staysHere({ url }: PageState) {
  const isPage = /^(https?|about|blob|data):/i.test(url);
  if (!isPage) void openAddress(url);
  return isPage;
}

/** Shows a page of the public web, without the customer's session. */
export function Browser() {
  const styles = useStyles();
  const { colors } = useTheme();
  const { goBack } = useNavigation();
  const { uri, title } = useRouteParams(BrowserRoutes.Browser);
  const [pageTitle, setPageTitle] = useState<string>();
  const page = useRef<PlatformWebViewHandle>(null);
  const [visit, setVisit] = useState(1);
  const heading = title ?? pageTitle;

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.header}>
        <Pressable
          testID={TEST.CLOSE}
          onPress={goBack}
          style={styles.button}
          role="button"
          aria-label="Close"
        >
          <CloseMediumIcon width={24} height={24} color={colors.text} />
        </Pressable>
        <Typography
          testID={TEST.TITLE}
          variant={heading ? 'h5' : 'body'}
          numberOfLines={1}
          textAlign="center"
          style={styles.title}
        >
          {heading ?? uri}
        </Typography>
        <Pressable
          testID={TEST.RELOAD}
          // A failed page has no web view to reload, so a new one is made.
          onPress={() => (page.current ? page.current.reload() : setVisit(visit + 1))}
          style={styles.button}
          role="button"
          aria-label="Reload"
        >
          <ReloadIcon width={24} height={24} color={colors.text} />
        </Pressable>
      </View>
      {/* The error page covers its parent, and mustn't cover the close button. */}
      <View style={styles.page}>
        <WebFrame
          key={visit}
          ref={page}
          testID={TEST.PAGE}
          source={{ uri }}
          originWhitelist={['*']}
          renderError={(...[, , , retry]) => <ErrorPage onRetry={retry} />}
          onShouldStartLoadWithRequest={staysHere}
          onLoadEnd={({ nativeEvent }) => {
            // For a page without a title, Android gives its address.
            if (nativeEvent.title && !nativeEvent.url.endsWith(nativeEvent.title)) {
              setPageTitle(nativeEvent.title);
            }
          }}
        />
      </View>
    </SafeAreaView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.colors.surface },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  page: { flex: 1 },
  button: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
}));
