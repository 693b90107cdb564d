import { StatusBar } from 'react-native';
import { deviceInfo } from '@/core/platform/device';
import { useColorModeValue } from './colorMode';

/** For what an iPhone opens as a sheet, with black above it, and for whole pages that open over one. */
export function SheetStatusBar({ isWholePage = false }: { isWholePage?: boolean }) {
  const isDark = useColorModeValue() === 'dark';
  if (deviceInfo.os !== 'ios') return null;
  return <StatusBar barStyle={isWholePage && !isDark ? 'dark-content' : 'light-content'} />;
}
