import { KeyboardAvoidingView, Platform, type StyleProp, type ViewStyle } from 'react-native';
import type { ReactNode } from 'react';

type Props = {
  children: ReactNode;
  /** Something stands below what scrolls, such as a button. Otherwise iOS makes room in the scroll view itself. */
  hasFixedEnd?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Fills its parent, and leaves out what the phone's keyboard covers. Every screen with a field stands in one. */
export const KeyboardSpace = ({ children, hasFixedEnd = false, style }: Props) => (
  <KeyboardAvoidingView
    style={[{ flex: 1 }, style]}
    // Android draws behind the keyboard and moves nothing. A browser moves its page.
    behavior={Platform.OS === 'android' || (Platform.OS === 'ios' && hasFixedEnd) ? 'padding' : undefined}
  >
    {children}
  </KeyboardAvoidingView>
);
