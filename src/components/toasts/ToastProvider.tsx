/*
 * Draws the toasts of the shared queue in a column over the app. `addToast` puts a toast into the
 * store, this component renders it, and the toast calls `remove` with its id once its leaving
 * animation has finished. The queue lives outside React, so code without a hook can add to it.
 */
import { useSetAtom, useAtomValue } from 'jotai';
import { useCallback, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from './Toast';
import { tabBarHeightAtom, toastQueueAtom } from './toastQueue';

export const TEST = { TOAST_PROVIDER: 'toast-provider' };

const MARGIN = 16;

/** Shows toasts in front of everything. `addToast` adds one. */
export function ToastProvider({ children }: { children: ReactNode }) {
  const queue = useAtomValue(toastQueueAtom);
  const setQueue = useSetAtom(toastQueueAtom);
  // With a bottom inset of 34 and no tab bar, `room` and `bottom` are both 34. With a tab bar of
  // 80, `bottom` becomes 96 and `room` stays 34.
  const room = Math.max(useSafeAreaInsets().bottom, MARGIN);
  const bottom = Math.max(room, useAtomValue(tabBarHeightAtom) + MARGIN);

  // Has to stay the same function between renders, since `useToastMotion` builds its gesture anew
  // when its callback changes. Filtering by id leaves toasts alone that were added in the
  // meantime.
  const remove = useCallback(
    (id: string) => setQueue((shown) => shown.filter((one) => one.id !== id)),
    [setQueue],
  );

  return (
    <>
      {/* Browsers read out new text in a status element. */}
      <View testID={TEST.TOAST_PROVIDER} role="status" style={[styles.column, { bottom }]}>
        {queue.map((toast) => (
          <Toast key={toast.id} {...toast} room={room} onClose={remove} />
        ))}
      </View>
      {children}
    </>
  );
}

/**
 * The column comes before the app in the tree, so `zIndex` is what brings it to the front.
 * `box-none` lets touches between the toasts reach the app.
 */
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
