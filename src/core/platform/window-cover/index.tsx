import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { Cover, type CoverProps } from './Cover';

/** Lies over all that the app shows. On iOS that takes a layer of its own, or sheets hide it. */
export const WindowLayer = ({ children, isModal = false }: { children: ReactNode; isModal?: boolean }) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  ) : (
    children
  );

/** Hides all that the app shows. */
export const WindowCover = (props: CoverProps) => (
  <WindowLayer isModal>
    <Cover {...props} />
  </WindowLayer>
);
