import type { Ref } from 'react';
import {
  Platform,
  Pressable as PressArea,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { spaceKey } from '../keys';

type Props = Omit<PressableProps, 'style'> & {
  ref?: Ref<ViewInstance>;
  style?: StyleProp<ViewStyle>;
  'data-test'?: string;
};

const CHOICES: unknown[] = ['checkbox', 'radio', 'switch'];

/**
 * A press area that dims while it is pressed. Its role is "button" unless the caller sets another one. Browsers don't
 * know `hitSlop`, so an invisible view enlarges the area there.
 */
export function Pressable({ 'data-test': dataTest, testID = dataTest, style, children, ...others }: Props) {
  const { hitSlop } = others;
  const slop = Platform.OS === 'web' && typeof hitSlop === 'number' && hitSlop;
  return (
    <PressArea
      role={others.accessibilityRole || others.accessible === false ? undefined : 'button'}
      testID={testID}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      {...(CHOICES.includes(others.role) && spaceKey)}
      {...others}
    >
      {slop
        ? (state) => (
            <>
              {typeof children === 'function' ? children(state) : children}
              <View style={{ position: 'absolute', inset: -slop }} />
            </>
          )
        : children}
    </PressArea>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
