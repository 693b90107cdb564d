import { useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import {
  createContext,
  useContext,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/components/display';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

type Options = NativeStackNavigationOptions;

const animationOf = ({ animation, presentation }: Options) =>
  animation ?? (presentation === 'modal' ? 'slide_from_bottom' : 'slide_from_right');

const TopScreen = createContext<{ key: string; animation: string } | undefined>(undefined);

type StackProps = {
  state: { index: number; routes: readonly { key: string }[] };
  descriptors: Record<string, { options: Options }>;
  children: ReactElement;
};

/** Tells the screens of a stack which one is on top, and how that one opened. */
function MovingStack({ state, descriptors, children }: StackProps) {
  const { key } = state.routes[state.index]!;
  const animation = animationOf(descriptors[key]!.options);
  const top = useMemo(() => ({ key, animation }), [key, animation]);
  return <TopScreen value={top}>{children}</TopScreen>;
}

/** The layout of a stack whose screens move. */
export const movingStack = (props: StackProps) => <MovingStack {...props} />;

type Props = { options?: Options; children: ReactNode };

/**
 * Moves a screen when it opens, and the other way when the customer comes back to it. In browsers the stack shows
 * screens without an animation.
 */
export function Entrance({ options, children }: Props) {
  const { key } = useRoute();
  const top = useContext(TopScreen);
  const isInFront = useIsScreenInFront();
  const rememberFocus = useFocusReturn(isInFront);
  const isStill = useReducedMotion();
  const [move, setMove] = useState<string | undefined>(options && animationOf(options));
  // The browser plays an animation whenever it shows an element again, so a hidden screen already gets its next one.
  // There is none if only its tab was hidden, or if a form covered it.
  const next = top?.key !== key && top?.animation === 'slide_from_right' ? 'slide_from_left' : undefined;
  if (!isInFront && move !== next) setMove(next);
  return (
    <View style={styles.frame} onFocus={rememberFocus}>
      <View style={[styles.screen, !isStill && moves[move ?? '']]}>{children}</View>
    </View>
  );
}

/**
 * Returns the focus to the control that led away from a screen, when the customer comes back. Text fields don't get it,
 * since a phone may open its keyboard for them. The result is the screen's `onFocus`.
 */
function useFocusReturn(isInFront: boolean) {
  const last = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { activeElement, body } = document;
    const isLost = activeElement === body || activeElement?.checkVisibility?.() === false;
    if (isInFront && isLost) last.current?.focus({ preventScroll: true });
  }, [isInFront]);
  return ({ target }: { target: unknown }) => {
    const control = target as HTMLElement;
    last.current = control.matches('input, textarea') ? null : control;
  };
}

const slide = (from: string): ViewStyle =>
  // React Native's types lack the style properties of its browser version.
  ({
    animationKeyframes: { from: { transform: from } },
    animationDuration: '200ms',
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

// Keyframes only work in a style sheet.
const moves: Record<string, ViewStyle> = StyleSheet.create({
  slide_from_right: slide('translateX(48px)'),
  slide_from_left: slide('translateX(-48px)'),
  slide_from_bottom: slide('translateY(64px)'),
});

const styles = StyleSheet.create({
  // Otherwise a field that takes the focus on a moving screen would scroll the parent.
  frame: { flex: 1, overflow: 'clip' } as object,
  screen: { flex: 1 },
});
