import { useAtom, useAtomValue } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { useAppState } from '@/core/platform/app-state';
import { startBackgroundTimer } from '@/core/platform/background-timer';
import { WindowCover } from '@/core/platform/window-cover';
import { settings } from '@/core/settings';
import {
  isBiometricsPromptActiveAtom,
  isBiometricsRequiredAtom,
  isLoggedInAtom,
} from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/settings';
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
  const appState = useAppState();
  const isAsked = useAtomValue(isBiometricsPromptActiveAtom);
  // The phone's own prompt makes the app inactive too, and covers what it has to.
  const isLeaving = appState === 'background' || (appState === 'inactive' && !isAsked);
  useSetSecureAccessState();
  useInvitation();
  useEffect(() => startBackgroundTimer(settings.appLockDelaySeconds * 1000, lockAfterAbsence), []);

  if (isLoggedIn && isLocked) return <BiometricsPrompt onSuccess={() => setLocked(false)} />;
  return (
    <>
      {children}
      {/* For the picture in the app switcher, with which the app also returns before it can tell how long it was away. */}
      {isLeaving && isLoggedIn && enabled && <WindowCover color={colors.surface} />}
    </>
  );
}
