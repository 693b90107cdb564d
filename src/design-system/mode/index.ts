export { isDarkModeEnabled, useColorModeValue } from './colorMode';
export { LegacyProvider } from './LegacyProvider';
export { NativeUIProvider } from './NativeUIProvider';
export { SheetStatusBar } from './SheetStatusBar';
