/*
 * Shows the exports of the illustrations module, each without props and under its export name.
 * They are read from the module's namespace, so a new illustration appears by itself, and a
 * run-time export that is no component would break the page.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import * as illustrations from '@/design-system/illustrations';
import type { IllustrationProps } from '@/design-system/illustrations';
import { Sample } from '../Sample';

export function Illustrations() {
  return (
    <View style={styles.list}>
      {Object.entries<ComponentType<IllustrationProps>>(illustrations).map(([name, Illustration]) => (
        <Sample key={name} title={name}>
          <Illustration />
        </Sample>
      ))}
    </View>
  );
}

/**
 * Wrapping lets drawings of different widths share a row where there is room.
 */
const styles = StyleSheet.create({ list: { flexDirection: 'row', flexWrap: 'wrap', gap: 32 } });
