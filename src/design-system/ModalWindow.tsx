import type { ReactNode } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the one that the others are built on
import { Modal, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

type Props = Pick<ModalProps, 'animationType'> & {
  visible: boolean;
  /** For the phone's back key and the screen reader's gesture, which close what lies in front. */
  onClose?: () => void;
  /** Something is typed in it. Android then leaves its bars undimmed, and makes room for the keyboard. */
  hasFields?: boolean;
  children: ReactNode;
};

/**
 * The clear window that sheets stand in, over everything. The phone's edges are measured anew inside it: the screen
 * below keeps clear of them already, and tells what it holds that there are none.
 */
export const ModalWindow = ({ onClose, hasFields = false, children, ...others }: Props) => (
  <Modal
    transparent
    statusBarTranslucent={!hasFields}
    navigationBarTranslucent={!hasFields}
    onRequestClose={onClose}
    {...others}
  >
    <SafeAreaProvider initialMetrics={initialWindowMetrics} onAccessibilityEscape={onClose}>
      {children}
    </SafeAreaProvider>
  </Modal>
);
