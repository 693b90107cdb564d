import { useAtom, useAtomValue } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { useAppState } from '@/core/platform/app-state';
import { startBackgroundTimer } from '@/core/platform/background-timer';
import { WindowCover } from '@/core/platform/window-cover';
import { buildSettings } from '@/core/buildSettings';
import {
  isBiometricsPromptActiveAtom,
  isBiometricsRequiredAtom,
  isLoggedInAtom,
} from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { useTheme } from '@/design-system/first';
import { BiometricsPrompt } from './BiometricsPrompt';
import { lockAfterAbsence } from './devicePrompt';
import { useSetSecureAccessState } from './secureAccess';
import { useInvitation } from './useInvitation';

/** The app lock. While the app is locked, only the lock screen is mounted. */
export function SecureAccessGuard({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  const { enabled } = useAtomValue(secureAccessAtom);
  const [isLocked, setLocked] = useAtom(isBiometricsRequiredAtom);
  const appState = useAppState();
  const isAsked = useAtomValue(isBiometricsPromptActiveAtom);
  // The phone's unlock prompt makes the app inactive too, but needs no cover.
  const isLeaving = appState === 'background' || (appState === 'inactive' && !isAsked);
  useSetSecureAccessState();
  useInvitation();
  useEffect(() => startBackgroundTimer(buildSettings.appLockDelaySeconds * 1000, lockAfterAbsence), []);

  if (isLoggedIn && isLocked) return <BiometricsPrompt onSuccess={() => setLocked(false)} />;
  return (
    <>
      {children}
      {/* Hides the screen in the app switcher's picture, and after the return until the app knows whether to lock. */}
      {isLeaving && isLoggedIn && enabled && <WindowCover color={colors.surface} />}
    </>
  );
}
