/*
 * Puts a small title above whatever children it is given and leaves a gap of 32 below them, so
 * that samples placed one after another stay apart. The title's grey follows the colour mode; the
 * children are drawn as they come.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useColorModeValue } from '@/design-system/mode/colorMode';
import { colors, colorsDark } from '@/design-system/tokens';

/** A component to look at, with its name above it. */
export function Sample({ title, children }: { title: string; children: ReactNode }) {
  const { grey600 } = useColorModeValue() === 'dark' ? colorsDark : colors;
  return (
    <View style={styles.sample}>
      <Text style={[styles.title, { color: grey600 }]}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: 32 },
  title: { fontFamily: 'system-ui', fontSize: 12, marginBottom: 8 },
});
