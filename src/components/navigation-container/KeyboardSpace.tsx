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
  /** Something stands below what scrolls, such as a button. Otherwise iOS makes room in the scroll view itself. */
  hasFixedEnd?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Fills its parent, and leaves out what the phone's keyboard covers. Every screen with a field stands in one. */
export function KeyboardSpace({ children, hasFixedEnd = false, style }: Props) {
  const isInFrame = useContext(FrameContext).length > 0;
  // Android draws behind the keyboard and moves nothing, so that each frame does. A browser moves its page.
  const isMoved = Platform.OS === 'android' ? !isInFrame : Platform.OS === 'ios' && hasFixedEnd;
  const Space = isMoved ? MeasuredSpace : View;
  return <Space style={[styles.fill, style]}>{children}</Space>;
}

/** React Native's view takes its place in its parent for that in the window, and has to be told what lies above. */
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

/** An iPhone's sheets begin below the upper edge, where no status bar reaches into them, and measure from there. */
function useRoomOverSheet() {
  const { height } = useWindowDimensions();
  const frame = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  return Platform.OS === 'ios' && top === 0 ? height - frame.height : 0;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
