export { getColorMode, isDarkModeEnabled, subscribeToColorMode, useColorModeValue } from './colorMode';
export type { ColorMode } from './colorMode';
export { LegacyProvider } from './LegacyProvider';
export { NativeUIProvider } from './NativeUIProvider';
export { SheetStatusBar } from './SheetStatusBar';
