import { useSetAtom, useAtomValue } from 'jotai';
import { useCallback, useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from './Toast';
import { addToast, tabBarHeightAtom, toastQueueAtom, type ToastRequest } from './toastQueue';
import { ToastContext } from './useToast';

export const TEST = { TOAST_PROVIDER: 'toast-provider' };

type Props = {
  children: ReactNode;
  /** The number of toasts that are shown at a time. */
  maxQueueSize?: number;
};

const MARGIN = 16;

/** Shows toasts in front of everything. Components inside it can add one with `useToast`. */
export function ToastProvider({ children, maxQueueSize = 3 }: Props) {
  const queue = useAtomValue(toastQueueAtom);
  const setQueue = useSetAtom(toastQueueAtom);
  const room = Math.max(useSafeAreaInsets().bottom, MARGIN);
  const bottom = Math.max(room, useAtomValue(tabBarHeightAtom) + MARGIN);

  const context = useMemo(
    () => ({ addToast: (request: ToastRequest) => addToast(request, maxQueueSize) }),
    [maxQueueSize],
  );
  const remove = useCallback(
    (id: string) => setQueue((shown) => shown.filter((one) => one.id !== id)),
    [setQueue],
  );

  return (
    <ToastContext value={context}>
      {/* Browsers read out new text in a status element. */}
      <View testID={TEST.TOAST_PROVIDER} role="status" style={[styles.column, { bottom }]}>
        {queue.map((toast) => (
          <Toast key={toast.id} {...toast} room={room} onClose={remove} />
        ))}
      </View>
      {children}
    </ToastContext>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    left: MARGIN,
    right: MARGIN,
    zIndex: 100,
    gap: 8,
    pointerEvents: 'box-none',
  },
});
