import { useCallback, useEffect } from 'react';
import { AccessibilityInfo, Animated, StyleSheet } from 'react-native';
import { vibrate } from '@/core/platform/haptics';
import { Pressable, Typography } from '@/design-system/first';
import {
  ErrorMediumContainedIcon,
  InformationMediumContainedIcon,
  TickMediumContainedIcon,
} from '@/design-system/icons';
import { colorsDark } from '@/design-system/tokens';
import type { ToastRequest } from './toastQueue';
import { useToastMotion } from './useToastMotion';

export const TEST = { TOAST: 'toast' };

const icons = {
  info: <InformationMediumContainedIcon size={20} color={colorsDark.cyan700} />,
  success: <TickMediumContainedIcon size={20} color={colorsDark.green700} />,
  error: <ErrorMediumContainedIcon size={20} color={colorsDark.red700} />,
};

type Props = ToastRequest & {
  id: string;
  /** The distance by which a finger can push the toast down. */
  room: number;
  /** Called when the toast has left the screen. */
  onClose: (id: string) => void;
};

export function Toast({ id, text, type = 'info', timeout = 5000, room, onClose }: Props) {
  const hasLeft = useCallback(() => onClose(id), [onClose, id]);
  const { style, close, panHandlers } = useToastMotion(room, hasLeft);

  useEffect(() => {
    vibrate();
    // Phones need an announcement. Browsers read out the toast by its role.
    AccessibilityInfo.announceForAccessibility(text);
  }, [text]);

  useEffect(() => {
    const timer = setTimeout(close, timeout);
    return () => clearTimeout(timer);
  }, [close, timeout]);

  return (
    <Animated.View {...panHandlers} style={style}>
      <Pressable testID={TEST.TOAST} onPress={close} style={styles.toast}>
        {icons[type]}
        <Typography style={styles.text}>{text}</Typography>
      </Pressable>
    </Animated.View>
  );
}

// Toasts look the same in light and dark mode.
const styles = StyleSheet.create({
  toast: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    // Separates the toast from a dark screen.
    borderWidth: 1,
    borderColor: colorsDark.grey300,
    backgroundColor: colorsDark.grey75,
  },
  text: { flex: 1, color: colorsDark.grey1000 },
});
