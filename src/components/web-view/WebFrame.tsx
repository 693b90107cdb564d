import { useState, type ReactElement } from 'react';
import type { LoadFailure, PlatformWebViewProps } from '@/core/platform/webview';
import { LoadingPage, type LoadingPageProps } from './LoadingPage';

export type WebFrameProps = Omit<LoadingPageProps, 'onShown' | 'onFailed' | 'isStepAwaited'> & {
  /**
   * Replaces a page that can't be loaded or answers with an error. `retry` starts again at the first address, since
   * reloading the failed page could send a form twice.
   */
  renderError: (
    ...failure: [...Parameters<NonNullable<PlatformWebViewProps['renderError']>>, retry: () => void]
  ) => ReactElement;
  /**
   * For pages on which customers pay. Replaces a page that fails after an earlier one was shown, since the payment
   * may have been made by then.
   */
  renderUnconfirmed?: (retry: () => void) => ReactElement;
};

/** Shows any web page in the app, with a loader until it is there and an error page if it fails. */
export function WebFrame({ renderError, renderUnconfirmed, ...page }: WebFrameProps) {
  const [failure, setFailure] = useState<LoadFailure>();
  const [hasShown, setShown] = useState(false);
  const retry = () => setFailure(undefined);

  if (failure && hasShown && renderUnconfirmed) return renderUnconfirmed(retry);
  if (failure) return renderError(failure.domain, failure.code, failure.description, retry);
  return (
    <LoadingPage
      {...page}
      isStepAwaited={renderUnconfirmed !== undefined}
      onShown={() => setShown(true)}
      onFailed={setFailure}
    />
  );
}
