import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type * as Gestures from 'react-native-gesture-handler';
import { navigationRef, RootNavigation } from '@/core/navigation';
import { isStrayPress, lastChange, noteChange } from '@/core/strayPress';

// Imported directly, since the package's index loads all gestures and buttons.
const GestureHandlerRootView: typeof Gestures.GestureHandlerRootView =
  require('react-native-gesture-handler/src/components/GestureHandlerRootView').default;

function watchScreens() {
  let front = RootNavigation.getCurrentRoute()?.key;
  return navigationRef.addListener('state', () => {
    const { key } = RootNavigation.getCurrentRoute() ?? {};
    if (key !== front) noteChange();
    front = key;
  });
}

/**
 * Gets every touch first, and blocks those that were meant for the previous screen. A phone gives each touch to what
 * was on the display at that moment, so only double presses are left.
 */
export function GestureRoot({ children }: { children: ReactNode }) {
  useEffect(watchScreens, []);
  return (
    <GestureHandlerRootView
      style={styles.fill}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX: x, pageY: y, timestamp: time } }) =>
        isStrayPress({ x, y, time }, lastChange())
      }
    >
      {children}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
