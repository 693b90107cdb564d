/*
 * Gives a section the safe-area and native UI providers it is drawn in, and fills the page behind
 * it with a colour that suits the mode.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { NativeUIProvider, useColorModeValue } from '@/design-system/mode';
import { colorsCommon, colorsDark } from '@/design-system/tokens';

/** A single section, as wide as the page. */
export function Section({ children }: { children: ReactNode }) {
  // Read in the component that renders `NativeUIProvider`, so the value comes from above that
  // provider and not from it.
  const backgroundColor = useColorModeValue() === 'dark' ? colorsDark.grey75 : colorsCommon.brandWhite;
  return (
    <SafeAreaProvider>
      <NativeUIProvider>
        <View style={[styles.page, { backgroundColor }]}>{children}</View>
      </NativeUIProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, padding: 16 } });
