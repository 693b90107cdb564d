import type { GestureHandlerRootView } from 'react-native-gesture-handler';

// The package's index loads every gesture and button.
export const GestureRoot: typeof GestureHandlerRootView =
  require('react-native-gesture-handler/src/components/GestureHandlerRootView').default;
