import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/core/platform/app-state';
import { WindowCover } from '@/core/platform/window-cover';
import { useTheme } from '@/design-system/first';

type Props = {
  /**
   * Called when the app goes to the background. Has to drop the secret, and a copy of it that is about to reach the
   * clipboard. To see the secret again, the customer has to ask for it again. Leave it out for a form that customers
   * leave to look up what to type.
   */
  onForget?: () => void;
  children: ReactNode;
};

/**
 * Wraps a screen that shows a secret, such as a card's PIN, and hides it from the app switcher and from the next
 * person who holds the phone.
 */
export function SecretScreen({ onForget, children }: Props) {
  const { colors } = useTheme();
  const appState = useAppState();
  const forget = useEffectEvent(() => onForget?.());
  useEffect(() => {
    if (appState === 'background') forget();
  }, [appState]);
  return (
    <View style={styles.screen}>
      {children}
      {/* The phone takes its picture for the app switcher right after the app has become inactive. */}
      {appState !== 'active' && <WindowCover color={colors.surface} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
