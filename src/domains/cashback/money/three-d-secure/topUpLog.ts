import { useEffect } from 'react';
import { captureMessage } from '@/core/crash';
import { FeatureId, readBooleanFlag } from '@/core/flags';

/** Sends a step of a top-up to the crash service, while the flag is on. */
export function logTopUp(message: string, extra: Record<string, unknown> = {}) {
  if (!readBooleanFlag(FeatureId.CASHBACK_TOP_UP_LOGGING, false)) return;
  captureMessage(message, {
    tags: { namespace: 'cashback' },
    contexts: { extra: { journey: 'top-up', ...extra } },
  });
}

/** Logs each change of a top-up's status. */
export function useTopUpStatusLogging(status: string) {
  useEffect(() => logTopUp(`Top-up status is now "${status}"`), [status]);
}
