import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/core/platform/app-state';
import { WindowCover } from '@/core/platform/window-cover';
import { useTheme } from '@/design-system/first';

type Props = {
  /**
   * The app has left the front: whatever the screen knows of the secret has to go, what waits to be copied included.
   * Whoever returns asks for it again.
   */
  onForget: () => void;
  children: ReactNode;
};

/** Around a screen that shows a secret, such as a card's PIN. Neither the app switcher nor the next person sees it. */
export function SecretScreen({ onForget, children }: Props) {
  const { colors } = useTheme();
  const appState = useAppState();
  const forget = useEffectEvent(onForget);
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
