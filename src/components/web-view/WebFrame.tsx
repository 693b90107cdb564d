import { useState, type ReactElement } from 'react';
import type { LoadFailure, PlatformWebViewProps } from '@/core/platform/webview';
import { LoadingPage, type LoadingPageProps } from './LoadingPage';

export type WebFrameProps = Omit<LoadingPageProps, 'onShown' | 'onFailed' | 'isStepAwaited'> & {
  /**
   * Stands in the place of a page that can't be had or is an error. `retry` begins anew at the first address, since
   * loading the same page once more could send a form twice.
   */
  renderError: (
    ...failure: [...Parameters<NonNullable<PlatformWebViewProps['renderError']>>, retry: () => void]
  ) => ReactElement;
  /**
   * For pages on which customers pay. Once they have seen one, a page that fails may hide that the payment was made,
   * and this stands in its place.
   */
  renderUnconfirmed?: (retry: () => void) => ReactElement;
};

/** Any web page in the app: a loader until it is there, and a way on if it doesn't come. */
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
