/*
 * Assembles a modal sheet from parts that share one context. `Actionsheet` runs the motion hook
 * and passes its animated values, its pan handlers and `onClose` down. The backdrop fades with
 * `openness`, the content moves by `openness` and `drag` together, and the wrapper of the
 * indicator receives the gesture. The modal stays visible as long as `isShown`, which outlasts
 * `isOpen` by the closing animation.
 */
import { createContext, type ComponentProps, type ReactNode, useContext, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { column } from '../../column';
import { ModalWindow } from '../../ModalWindow';
import { useCanShowSheet } from '../../useCanShowSheet';
import { OwnerContext } from '../kit/parts';
import type { ThemeProps } from '../kit/styleTheme';
import { TouchArea } from '../kit/TouchArea';
import { useLook, useStyled } from '../kit/useStyled';
import {
  actionsheetBackdropTheme,
  actionsheetContentTheme,
  actionsheetDragIndicatorTheme,
  actionsheetIndicatorWrapperTheme,
  actionsheetTheme,
} from './actionsheetThemes';
import { useSheetMotion } from './useSheetMotion';

type ViewProps = ComponentProps<typeof View>;
/**
 * `isShown` is left out because only `Actionsheet` needs it, for the modal.
 */
type Sheet = Omit<ReturnType<typeof useSheetMotion>, 'isShown'> & { onClose?: () => void };

const SheetContext = createContext<Sheet | null>(null);

/**
 * Turns the `null` default of the context into an error at the first render, so the parts can use
 * the sheet without checking for it.
 */
function useSheet() {
  const sheet = useContext(SheetContext);
  if (!sheet) throw new Error('This belongs into an Actionsheet.');
  return sheet;
}

type ActionsheetProps = ViewProps &
  ThemeProps<typeof actionsheetTheme> & {
    isOpen: boolean;
    /** The name of the sheet for screen readers. */
    label: string;
    /**
     * Without this, a drag springs back however long it is, and a tap on the backdrop does
     * nothing.
     */
    onClose?: () => void;
    children: ReactNode;
  };

/** A sheet that comes up from the bottom, over everything. The backdrop, a drag down and the back key close it. */
export function Actionsheet({ isOpen, label, onClose, ...props }: ActionsheetProps) {
  const canShow = useCanShowSheet();
  // While `canShow` is false the sheet counts as closed even if the caller asks for it, and it
  // slides in once both are true. An open sheet that loses `canShow` slides out without a call to
  // `onClose`.
  const { isShown, ...motion } = useSheetMotion(isOpen && canShow, onClose);
  return (
    <ModalWindow visible={isShown} label={label} onClose={onClose}>
      <SheetContext value={{ ...motion, onClose }}>
        <View {...useStyled(actionsheetTheme, props)} />
      </SheetContext>
    </ModalWindow>
  );
}

export function ActionsheetBackdrop(props: ViewProps & ThemeProps<typeof actionsheetBackdropTheme>) {
  const { openness, onClose } = useSheet();
  // Half open gives an opacity of 0.25, fully open 0.5, so the screen behind stays visible.
  const opacity = openness.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5] });
  // `style` is taken out so that the animated opacity can come last in the array and win over an
  // `opacity` from the theme or the caller.
  const { style, ...rest } = useStyled(actionsheetBackdropTheme, props);
  return (
    <Animated.View
      {...rest}
      // Not a `Pressable`, which would take the keyboard's focus from the sheet.
      onStartShouldSetResponder={() => true}
      onResponderRelease={onClose}
      style={[style, { opacity }]}
    />
  );
}

/** The sheet itself. */
export function ActionsheetContent({
  children,
  style,
  ...props
}: ViewProps & ThemeProps<typeof actionsheetContentTheme>) {
  const { openness, drag } = useSheet();
  // `useLook` instead of `useStyled`, because the whole look is needed below: `OwnerContext` hands
  // it to the children.
  const { look, rest } = useLook(actionsheetContentTheme, props);
  const { bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  // Before the first layout the real height is unknown. The height of the window stands in for it,
  // which is far enough to keep a closed sheet of up to that height out of view.
  const [height, setHeight] = useState(window.height);
  // For a sheet 300 high, an `openness` of 0.25 moves it down by 225; a drag of 20 on top makes it
  // 245.
  const slide = openness.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Animated.View
      {...rest}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[column, look.style, style, { transform: [{ translateY: Animated.add(slide, drag) }] }]}
    >
      <OwnerContext value={look}>{children}</OwnerContext>
      <View style={{ height: bottom }} />
    </Animated.View>
  );
}

/** The handle for dragging the sheet. */
export function ActionsheetDragIndicatorWrapper({
  children,
  ...props
}: ViewProps & ThemeProps<typeof actionsheetIndicatorWrapperTheme>) {
  // Only this wrapper gets the pan handlers, so a scroll view elsewhere in the sheet keeps its
  // vertical gestures to itself.
  const { panHandlers } = useSheet();
  return (
    <View {...panHandlers} {...useStyled(actionsheetIndicatorWrapperTheme, props)}>
      <TouchArea />
      {children}
    </View>
  );
}

export function ActionsheetDragIndicator(
  props: ViewProps & ThemeProps<typeof actionsheetDragIndicatorTheme>,
) {
  return <View {...useStyled(actionsheetDragIndicatorTheme, props)} />;
}
