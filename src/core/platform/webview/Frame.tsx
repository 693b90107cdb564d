/*
 * Draws a web page in an iframe and lays the caller's loading or error view over it. `useFrame`
 * follows the page through its messages and returns the failure and the loading state, from which
 * each render picks the cover.
 */
import { useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlatformWebViewProps } from './types';
import { useFrame } from './useFrame';

type Props = PlatformWebViewProps & { storages: object; reload: () => void };

export function Frame({ storages, reload, ...props }: Props) {
  const { frame, failure, isLoading, handle } = useFrame(props, storages, reload);
  // Without a dependency list the ref gets the newest handle after each render, so its functions
  // use the current props.
  useImperativeHandle(props.ref, () => handle);
  // A failure wins over loading. Without `renderError` a failed page leaves an empty view, as the
  // iframe is hidden then.
  const cover = failure
    ? props.renderError?.(failure.domain, failure.code, failure.description)
    : isLoading && props.startInLoadingState && props.renderLoading?.();

  return (
    <View style={[styles.container, props.containerStyle]}>
      <View style={[styles.view, props.style]}>
        <iframe
          ref={frame}
          title="Web page"
          data-testid={props.testID}
          // Without `sandbox`, markup would run with the app's own origin.
          sandbox={'html' in props.source ? 'allow-scripts allow-forms allow-popups' : undefined}
          style={{ flex: 1, width: '100%', border: 0, visibility: failure ? 'hidden' : undefined }}
        />
      </View>
      {cover && <View style={styles.cover}>{cover}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  view: { flex: 1 },
  cover: StyleSheet.absoluteFill,
});
