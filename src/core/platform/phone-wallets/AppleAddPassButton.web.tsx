/*
 * Stands in for the system's button in browsers, with a small drawn wallet beside a fixed English
 * text. Screen readers get the caller's `label` instead, and the caller's `style` comes last, so
 * it wins over the defaults.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AppleAddPassButtonProps } from './types';

/**
 * Each colour is also its stripe's key, so they must differ. Four stripes of 3 fill 12 of the
 * wallet's 18 and leave its own colour below.
 */
const CARDS = ['#3a9bdc', '#f5b53d', '#62b356', '#e2574c'];

/** Looks like the button that iOS draws in every app. */
export const AppleAddPassButton = ({ style, label, ...others }: AppleAddPassButtonProps) => (
  <Pressable {...others} role="button" aria-label={label} style={[styles.button, style]}>
    <View style={styles.wallet} aria-hidden>
      {CARDS.map((color) => (
        <View key={color} style={[styles.card, { backgroundColor: color }]} />
      ))}
    </View>
    <Text style={styles.text}>Add to Apple Wallet</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    backgroundColor: '#000000',
  },
  wallet: { width: 24, height: 18, overflow: 'hidden', borderRadius: 3, backgroundColor: '#d9d6cc' },
  card: { height: 3 },
  text: { color: '#ffffff', fontFamily: 'system-ui', fontSize: 15, fontWeight: '500' },
});
