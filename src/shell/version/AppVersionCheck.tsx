import { useAtomValue } from 'jotai';
import { useEffect, type ReactNode } from 'react';
import { getAppState, subscribeToAppState, type AppState } from '@/core/platform/app-state';
import { deviceInfo } from '@/core/platform/device';
import { UpgradeRequiredScreen } from '@/auth/upgrade/UpgradeRequiredScreen';
import { checkVersion, outdatedVersionAtom } from './checkVersion';

/** Blocks app versions that the supplier no longer supports. The app opens without waiting for the check. */
export function AppVersionCheck({ children }: { children: ReactNode }) {
  const version = deviceInfo.version;
  const isOutdated = useAtomValue(outdatedVersionAtom) === version;
  useEffect(() => {
    const check = (state: AppState) => {
      if (state === 'active') checkVersion();
    };
    check(getAppState());
    return subscribeToAppState(check);
  }, []);
  return isOutdated ? <UpgradeRequiredScreen /> : children;
}
