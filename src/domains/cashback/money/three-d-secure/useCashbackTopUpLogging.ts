import { useEffect, useEffectEvent } from 'react';
import { captureMessage } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';

/** Notes the steps of a top-up, for as long as somebody wants to know them. */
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

/** Notes where a top-up stands, each time that this changes. */
export function useTopUpStatusLogging(status: string) {
  const log = useCashbackTopUpLogging();
  const note = useEffectEvent((latest: string) => log(`Top-up status is now "${latest}"`));
  useEffect(() => note(status), [status]);
}
