import { useState } from 'react';
import { Frame } from './Frame';
import { newStorages } from './loadFrame';
import type { PlatformWebViewProps } from './types';
import { useSource } from './useSource';

export type {
  LoadFailure,
  PageState,
  PlatformWebViewHandle,
  PlatformWebViewProps,
  WebViewSource,
} from './types';

/** A frame that behaves like the phone's web view. */
export function PlatformWebView(props: PlatformWebViewProps) {
  const source = useSource(props.source);
  const [loads, setLoads] = useState(0);
  const [storages] = useState(newStorages);
  return (
    <Frame
      // Each load gets a new frame, which leaves no trace in the browser's history.
      key={`${loads} ${'uri' in source ? source.uri : source.html}`}
      {...props}
      source={source}
      storages={storages}
      reload={() => setLoads(loads + 1)}
    />
  );
}
