import { useEffect, type ReactNode } from 'react';
// oxlint-disable-next-line no-restricted-imports -- all other modals are built on this one
import { Modal, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { noteChange } from '@/core/strayPress';

type Props = Pick<ModalProps, 'animationType'> & {
  visible: boolean;
  /** The name of the window for screen readers. */
  label: string;
  /** Called by the phone's back key, and by the screen reader's gesture that closes a window. */
  onClose?: () => void;
  children: ReactNode;
};

/**
 * The transparent window for sheets, over everything. It measures the phone's edges again, since the screen below
 * keeps clear of them and tells its children that there are none.
 */
export function ModalWindow({ label, visible, onClose, children, ...others }: Props) {
  useEffect(() => {
    if (!visible) return undefined;
    noteChange();
    return noteChange;
  }, [visible]);
  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      onRequestClose={onClose}
      {...others}
    >
      <SafeAreaProvider initialMetrics={initialWindowMetrics} onAccessibilityEscape={onClose}>
        {children}
      </SafeAreaProvider>
    </Modal>
  );
}
