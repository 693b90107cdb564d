/*
 * Draws a message and a button with React Native's own components, and hides the boot splash once
 * mounted.
 */
import { useEffect } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { hideBootSplash } from '@/core/platform/boot-splash';

/**
 * Both error boundaries give their lazy screen these props, so the full and the plain screen are
 * interchangeable.
 */
export type FallbackProps = { description: string; CTAButtonLabel: string; onRetry: () => void };

/** An error screen that needs no other bundle. */
export function PlainErrorScreen({ description, CTAButtonLabel, onRetry }: FallbackProps) {
  // The app may break before another screen has hidden the splash.
  useEffect(hideBootSplash, []);
  return (
    <View style={styles.screen}>
      <Text style={styles.text}>Something went wrong. {description}</Text>
      <Button title={CTAButtonLabel} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: 'white',
  },
  text: { fontSize: 18, textAlign: 'center' },
});
