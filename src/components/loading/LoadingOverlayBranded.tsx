import type { ViewProps } from 'react-native';
import { useProgressAnnouncement } from '@/design-system/LiveText';
import { LoadingAnimation } from './LoadingAnimation';
import { ScreenOverlay } from './ScreenOverlay';

/** Blocks a screen, with the branded animation, while a task runs. */
export function LoadingOverlayBranded(props: Omit<ViewProps, 'style' | 'children'>) {
  useProgressAnnouncement('Loading');
  return (
    <ScreenOverlay accessible role="progressbar" aria-label="Loading" {...props}>
      <LoadingAnimation />
    </ScreenOverlay>
  );
}
