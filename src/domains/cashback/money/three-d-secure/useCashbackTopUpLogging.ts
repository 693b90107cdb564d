import { useEffect, useEffectEvent } from 'react';
import { captureMessage } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';

/** Sends the steps of a top-up to the crash service, while the flag is on. */
export function useCashbackTopUpLogging() {
  const isOn = useBooleanFlagValue(FeatureId.CASHBACK_TOP_UP_LOGGING, false);
  return (message: string, extra: Record<string, unknown> = {}) => {
    if (!isOn) return;
    captureMessage(message, {
      tags: { namespace: 'cashback' },
      contexts: { extra: { journey: 'top-up', ...extra } },
    });
  };
}

/** Logs each change of a top-up's status. */
export function useTopUpStatusLogging(status: string) {
  const log = useCashbackTopUpLogging();
  const note = useEffectEvent((latest: string) => log(`Top-up status is now "${latest}"`));
  useEffect(() => note(status), [status]);
}
