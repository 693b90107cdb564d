import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { DynamicValue, makeDynamicStyles } from '@/design-system/first';

export type RowTemplateProps = Omit<PressableProps, 'style' | 'children'> & {
  left?: ReactNode;
  leftStyle?: StyleProp<ViewStyle>;
  /** The middle, which takes the room that is left. */
  children?: ReactNode;
  middleStyle?: StyleProp<ViewStyle>;
  right?: ReactNode;
  rightStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** The background colour while the row is pressed. */
  underlayColor?: string;
  'data-test'?: string;
};

/** The base of all list rows. With `onPress`, the whole row is one button. */
export function RowTemplate({
  left,
  leftStyle,
  children,
  middleStyle,
  right,
  rightStyle,
  style,
  underlayColor,
  'data-test': dataTest,
  ...others
}: RowTemplateProps) {
  const styles = useStyles();
  const { borderRadius } = StyleSheet.flatten(style) ?? {};
  const drawLine = (pressed: boolean) => (
    <View style={[styles.line, style, pressed && styles.pressed]}>
      {left && <View style={[styles.left, leftStyle]}>{left}</View>}
      <View style={[styles.middle, middleStyle]}>{children}</View>
      {right && <View style={[styles.right, rightStyle]}>{right}</View>}
    </View>
  );

  if (!others.onPress) {
    const { disabled: _, ...plain } = others;
    return (
      <View testID={dataTest} {...(plain as object)}>
        {drawLine(false)}
      </View>
    );
  }
  return (
    <Pressable
      testID={dataTest}
      role="button"
      {...others}
      style={({ pressed }) => [
        styles.area,
        { borderRadius },
        pressed && [styles.underlay, underlayColor !== undefined && { backgroundColor: underlayColor }],
      ]}
    >
      {({ pressed }) => drawLine(pressed)}
    </Pressable>
  );
}

const useStyles = makeDynamicStyles(({ spacing }) => ({
  // Lists clip their rows, and would clip the ring around the one that has the focus.
  area: { outlineOffset: -2 },
  // Translucent, so that it shows on a page as well as on a tinted list.
  underlay: { backgroundColor: DynamicValue('#0000000a', '#ffffff22') },
  line: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing(2) },
  pressed: { opacity: 0.2 },
  left: { justifyContent: 'center', marginLeft: spacing(2) },
  middle: { flex: 1, justifyContent: 'center', marginHorizontal: spacing(2) },
  right: { justifyContent: 'center', marginRight: spacing(2) },
}));
