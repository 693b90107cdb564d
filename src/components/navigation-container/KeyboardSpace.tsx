import { useContext, useRef, useState, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { FrameContext } from './frame';

type Props = {
  children: ReactNode;
  /**
   * True if something fixed, such as a button, stands below the scroll view. Otherwise iOS makes room for the
   * keyboard in the scroll view itself.
   */
  hasFixedEnd?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Fills its parent except for the part under the phone's keyboard. Every screen with a text field needs one. */
export function KeyboardSpace({ children, hasFixedEnd = false, style }: Props) {
  const isInFrame = useContext(FrameContext).length > 0;
  // Android draws behind the keyboard. The screen frame makes room for it, and outside a frame this component does.
  // Browsers scroll the page by themselves.
  const isMoved = Platform.OS === 'android' ? !isInFrame : Platform.OS === 'ios' && hasFixedEnd;
  const Space = isMoved ? MeasuredSpace : View;
  return <Space style={[styles.fill, style]}>{children}</Space>;
}

/** React Native's view measures its position in its parent, not in the window, and needs the difference. */
function MeasuredSpace({ children, style }: Pick<Props, 'children' | 'style'>) {
  const place = useRef<ViewInstance>(null);
  const [above, setAbove] = useState(0);
  const overSheet = useRoomOverSheet();
  return (
    <View ref={place} style={style} onLayout={() => place.current?.measureInWindow((_x, y) => setAbove(y))}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={above + overSheet} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

/** An iPhone's sheet begins below the screen's upper edge and measures from there. This is the gap. */
function useRoomOverSheet() {
  const { height } = useWindowDimensions();
  const frame = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  return Platform.OS === 'ios' && top === 0 ? height - frame.height : 0;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
