import type { Ref } from 'react';
import {
  Pressable as PressArea,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { spaceKey } from '../keys';

type Props = Omit<PressableProps, 'style'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  'data-test'?: string;
};

const CHOICES: unknown[] = ['checkbox', 'radio', 'switch'];

/** A press area: dims under the finger, and is a button to those who can't see it unless it says otherwise. */
export function Pressable({ 'data-test': dataTest, testID = dataTest, style, ...others }: Props) {
  return (
    <PressArea
      role={others.accessibilityRole || others.accessible === false ? undefined : 'button'}
      testID={testID}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      {...(CHOICES.includes(others.role) && spaceKey)}
      {...others}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
