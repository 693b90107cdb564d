import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { PlatformWebView, type LoadFailure, type PlatformWebViewProps } from '@/core/platform/webview';
import { buildSettings } from '@/core/buildSettings';
import { PageLoader } from '@/components/loading/PageLoader';
import { makeStyles } from '@/design-system/first';

export type LoadingPageProps = Omit<PlatformWebViewProps, 'renderError'> & {
  /** The text of the loader; an empty one leaves the animation alone. */
  loadingTitle?: string;
  /** Whether each page that follows the first is waited for like that one. */
  isStepAwaited: boolean;
  onShown: () => void;
  /** The view has to go then, since what it shows may be the server's raw text. */
  onFailed: (failure: LoadFailure) => void;
};

/** One try to show a page. A server that never answers is a failure too. */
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

  // A page that has come in part is shown, whatever it still waits for.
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
          // The views begin at a tenth before anything has come.
          if (event.nativeEvent.progress > 0.11) hasBegun.current = true;
        }}
        onLoadEnd={(event) => {
          page.onLoadEnd?.(event);
          setAwaited(false);
          // Android tells of a page that can't be had that it has ended, and only then that it has failed.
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
  // A page that has come in part may still show what it is about to hide.
  loader: { backgroundColor: colors.surface },
}));
