import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { Cover, type CoverProps } from './Cover';

/** Shows its children in front of the whole app. On iOS sheets would cover them without a window of their own. */
export const WindowLayer = ({ children, isModal = false }: { children: ReactNode; isModal?: boolean }) =>
  Platform.OS === 'ios' ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  ) : (
    children
  );

/** Covers the whole app. */
export const WindowCover = (props: CoverProps) => (
  <WindowLayer isModal>
    <Cover {...props} />
  </WindowLayer>
);
