import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type * as Gestures from 'react-native-gesture-handler';
import { isStrayPress } from './strayPress';

// The package's index loads every gesture and button.
const GestureHandlerRootView: typeof Gestures.GestureHandlerRootView =
  require('react-native-gesture-handler/src/components/GestureHandlerRootView').default;

/** Hears of every touch first, and keeps back those that were meant for another screen. */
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
