import type { ReactNode } from 'react';
import { Animated, View, type LayoutChangeEvent, type ViewStyle } from 'react-native';
import { DynamicValue, makeDynamicStyles, palette, Pressable } from '@/design-system/first';
import { useExpander, type ExpanderProps } from './useExpander';

export const TEST = { TOGGLE: 'TapGestureHandler' };

/** Points by which the panel extends below its parent, so that its lower edge stays hidden when it overshoots. */
const SPARE = 48;

type Props = ExpanderProps & {
  /** While the panel is closed, a drag moves it instead of scrolling its content. The content can still be pressed. */
  children: (isOpen: boolean) => ReactNode;
  header: ReactNode;
  /** The accessibility label of the bar that opens and closes the panel. */
  label: string;
  /** Reports the height of the toggle bar and the header together. */
  onHeaderLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * A panel over the lower part of its parent. A drag, or a press on its bar, opens and closes it. While it is open, only
 * its header can be dragged, since its body scrolls.
 */
export function ExpanderPanel({ children, header, label, onHeaderLayout, ...places }: Props) {
  const styles = useStyles({ endPosition: places.endPosition ?? 0 });
  const { panel, isOpen, offset, panHandlers, toggle } = useExpander(places);
  return (
    <Animated.View
      ref={panel}
      {...(!isOpen && panHandlers)}
      style={[styles.panel, !isOpen && styles.draggable, { transform: [{ translateY: offset }] }]}
    >
      <View {...(isOpen && panHandlers)} style={styles.draggable} onLayout={onHeaderLayout}>
        <Pressable
          testID={TEST.TOGGLE}
          aria-label={label}
          aria-expanded={isOpen}
          onPress={toggle}
          style={styles.toggle}
        >
          <View style={styles.bar} />
        </Pressable>
        {header}
      </View>
      <View style={styles.body}>{children(isOpen)}</View>
    </Animated.View>
  );
}

const useStyles = makeDynamicStyles((theme, { endPosition }: { endPosition: number }) => ({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: endPosition - SPARE,
    paddingBottom: SPARE,
    borderTopLeftRadius: theme.roundness,
    borderTopRightRadius: theme.roundness,
    backgroundColor: DynamicValue(theme.colors.surface, theme.colors.background),
    boxShadow: '0 0 8px rgba(17, 17, 17, 0.12)',
  },
  // Keeps the browser from scrolling the page and selecting text during a drag.
  draggable: { touchAction: 'none', userSelect: 'none' } as ViewStyle,
  toggle: { alignItems: 'center', paddingVertical: theme.spacing(2) },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: palette.grayOwl },
  body: { flex: 1 },
}));
