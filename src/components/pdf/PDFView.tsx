/*
 * Downloads a PDF through `usePdf` and gives the local path to `PdfPages`, with a loader or an
 * error in its place until then. `PDFView` counts the attempts and uses the count as the key of
 * `Document`, so a retry mounts a new one with fresh state. It has to, since `usePdf` starts its
 * download only on mount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfPages } from '@/core/platform/pdf';
import { PageLoader } from '@/components/loading';
import { NetworkError } from '@/components/response-handler';
import { usePdf, type PdfSource } from './usePdf';

type Props = PdfSource & { loadingMessage?: string };

/** Shows a PDF from the internet. It fills its parent, and offers a retry if the document doesn't load. */
export function PDFView(props: Props) {
  // The first attempt is 1, so `isRetry` is false. From 2 on it is true, and `usePdf` calls
  // `renew`, if there is one.
  const [attempt, setAttempt] = useState(1);
  return (
    <View style={styles.place}>
      <Document key={attempt} {...props} isRetry={attempt > 1} onTryAgain={() => setAttempt(attempt + 1)} />
    </View>
  );
}

type Attempt = Props & { isRetry: boolean; onTryAgain: () => void };

function Document({ loadingMessage, isRetry, onTryAgain, ...source }: Attempt) {
  const { path, hasFailed, fail } = usePdf(source, isRetry);
  // Comes before the check of `path`, since a file that downloads but can't be drawn has both a
  // path and a failure.
  if (hasFailed) return <NetworkError onTryAgain={onTryAgain} />;
  const loader = <PageLoader title={loadingMessage} />;
  if (!path) return loader;
  return (
    <PdfPages
      path={path}
      placeholder={loader}
      onError={() => fail(new Error('The phone can not read this document'))}
    />
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
