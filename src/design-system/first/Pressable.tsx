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
 * A press area: dims under the finger, and is a button to those who can't see it unless it says otherwise.
 * A browser knows no `hitSlop`, so there it is a part of the area.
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
