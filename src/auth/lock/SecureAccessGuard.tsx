import { useAtom, useAtomValue } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/app/platform/app-state';
import { startBackgroundTimer } from '@/app/platform/background-timer';
import { settings } from '@/app/settings';
import { isBiometricsRequiredAtom, isLoggedInAtom } from '@/auth/session/state/auth';
import { secureAccessAtom } from '@/auth/session/state/settings';
import { useTheme } from '@/design-system/first';
import { BiometricsPrompt } from './BiometricsPrompt';
import { lockAfterAbsence } from './devicePrompt';
import { useSetSecureAccessState } from './secureAccess';
import { useInvitation } from './useInvitation';

/** The app lock: while it holds, nothing of the app exists but the lock screen. */
export function SecureAccessGuard({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  const { enabled } = useAtomValue(secureAccessAtom);
  const [isLocked, setLocked] = useAtom(isBiometricsRequiredAtom);
  const isAway = useAppState() === 'background';
  useSetSecureAccessState();
  useInvitation();
  useEffect(() => startBackgroundTimer(settings.appLockDelaySeconds * 1000, lockAfterAbsence), []);

  if (isLoggedIn && isLocked) return <BiometricsPrompt onSuccess={() => setLocked(false)} />;
  return (
    <>
      {children}
      {/* The app returns with the picture it left with, before it can tell how long it was away. */}
      {isAway && isLoggedIn && enabled && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.surface }]} />
      )}
    </>
  );
}
