import type { ReactNode } from 'react';
import { Animated, View, type LayoutChangeEvent, type ViewStyle } from 'react-native';
import { DynamicValue, makeDynamicStyles, palette, Pressable } from '@/design-system/first';
import { useExpander, type ExpanderProps } from './useExpander';

export const TEST = { TOGGLE: 'TapGestureHandler' };

/** Below the parent's lower edge, where an overshooting panel would show its end. */
const SPARE = 48;

type Props = ExpanderProps & {
  /** Shut, a drag moves the panel and not what is in it. It can be pressed all the same. */
  children: (isOpen: boolean) => ReactNode;
  header: ReactNode;
  /** Names the panel to those who can't see it. */
  label: string;
  /** Tells how high the toggle bar and the header are together. */
  onHeaderLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * A panel over the lower part of its parent, which comes up when it is dragged or when its bar is tapped. Closed, it
 * can be dragged anywhere; open, by its header, since its body scrolls.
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
  // Otherwise the browser scrolls its page and marks the text.
  draggable: { touchAction: 'none', userSelect: 'none' } as ViewStyle,
  toggle: { alignItems: 'center', paddingVertical: theme.spacing(2) },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: palette.grayOwl },
  body: { flex: 1 },
}));
