import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type * as Gestures from 'react-native-gesture-handler';
import { isStrayPress } from './strayPress';

// Imported directly, since the package's index loads all gestures and buttons.
const GestureHandlerRootView: typeof Gestures.GestureHandlerRootView =
  require('react-native-gesture-handler/src/components/GestureHandlerRootView').default;

/** Gets every touch first, and blocks those that were meant for the previous screen. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView
    style={styles.fill}
    onStartShouldSetResponderCapture={({ nativeEvent }) =>
      isStrayPress(nativeEvent.pageX, nativeEvent.pageY, nativeEvent.timestamp)
    }
  >
    {children}
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
