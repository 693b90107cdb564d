import { StatusBar } from 'react-native';
import { deviceInfo } from '@/core/platform/device';
import { useColorModeValue } from './colorMode';

/** The status bar above an iPhone's sheet, where the background is black, or above a page that covers a sheet. */
export function SheetStatusBar({ isWholePage = false }: { isWholePage?: boolean }) {
  const isDark = useColorModeValue() === 'dark';
  if (deviceInfo.os !== 'ios') return null;
  return <StatusBar barStyle={isWholePage && !isDark ? 'dark-content' : 'light-content'} />;
}
