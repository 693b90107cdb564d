import type { ViewProps } from 'react-native';
import { LoadingAnimation } from './LoadingAnimation';
import { ScreenOverlay } from './ScreenOverlay';

/** Covers a screen while something runs there. */
export function LoadingOverlayBranded(props: Omit<ViewProps, 'style' | 'children'>) {
  return (
    <ScreenOverlay accessible role="progressbar" aria-label="Loading" {...props}>
      <LoadingAnimation />
    </ScreenOverlay>
  );
}
