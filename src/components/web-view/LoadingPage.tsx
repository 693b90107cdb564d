import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { PlatformWebView, type LoadFailure, type PlatformWebViewProps } from '@/core/platform/webview';
import { buildSettings } from '@/core/buildSettings';
import { PageLoader } from '@/components/loading/PageLoader';
import { makeStyles } from '@/design-system/first';

export type LoadingPageProps = Omit<PlatformWebViewProps, 'renderError'> & {
  /** The text of the loader. An empty one shows the animation alone. */
  loadingTitle?: string;
  /** Shows the loader for each further page too, not only for the first. */
  isStepAwaited: boolean;
  onShown: () => void;
  /** Has to remove the web view, which may show the server's raw text. */
  onFailed: (failure: LoadFailure) => void;
};

/** One attempt to load a web page. No answer in time counts as a failure. */
export function LoadingPage({
  loadingTitle,
  renderLoading,
  startInLoadingState = true,
  isStepAwaited,
  onShown,
  onFailed,
  ...page
}: LoadingPageProps) {
  const styles = useStyles();
  const [isAwaited, setAwaited] = useState(true);
  const hasBegun = useRef(false);
  const hasFailed = useRef(false);

  const fail = (failure: LoadFailure) => {
    if (hasFailed.current) return;
    hasFailed.current = true;
    onFailed(failure);
  };

  // When the time is up, a page that has loaded in part is shown. A page without any answer has failed.
  const giveUp = useEffectEvent(() =>
    hasBegun.current ? setAwaited(false) : fail({ code: 0, description: 'No answer in time' }),
  );
  useEffect(() => {
    if (!isAwaited) return undefined;
    const timer = setTimeout(giveUp, buildSettings.requestLimit);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  return (
    <View style={styles.frame}>
      <PlatformWebView
        {...page}
        renderError={() => <View />}
        onLoadStart={(event) => {
          page.onLoadStart?.(event);
          if (!isStepAwaited) return;
          hasBegun.current = false;
          setAwaited(true);
        }}
        onLoadProgress={(event) => {
          page.onLoadProgress?.(event);
          // Web views report a progress of 0.1 before any data has arrived.
          if (event.nativeEvent.progress > 0.11) hasBegun.current = true;
        }}
        onLoadEnd={(event) => {
          page.onLoadEnd?.(event);
          setAwaited(false);
          // For a page that can't be loaded, Android reports first the end and then the error.
          if (hasBegun.current && !hasFailed.current) onShown();
        }}
        onError={(event) => {
          page.onError?.(event);
          fail(event.nativeEvent);
        }}
        onHttpError={(event) => {
          page.onHttpError?.(event);
          const { statusCode, description } = event.nativeEvent;
          fail({ domain: 'http', code: statusCode, description });
        }}
      />
      {isAwaited &&
        startInLoadingState &&
        (renderLoading?.() ?? <PageLoader title={loadingTitle} style={styles.loader} />)}
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  frame: { flex: 1 },
  // Hides the page completely: one that has loaded in part may still show elements that its script is about to hide.
  loader: { backgroundColor: colors.surface },
}));
