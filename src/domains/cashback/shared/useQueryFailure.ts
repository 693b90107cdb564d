import { useEffect, useEffectEvent, useRef } from 'react';
import { captureException } from '@/core/crash';
import { useConnectionResponse, useErrorResponse, type QueryState } from '@/components/hooks';
import { hasOTPError } from '@/components/response-handler/hasOTPError';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

type Failure = {
  /** The response says that the record doesn't exist. */
  isMissing?: boolean;
  /** Added to the crash report. */
  extra: Record<string, string>;
  /** Opens the error screen. */
  tell: () => void;
};

/**
 * Opens an error screen once when a query has failed and the calling screen is in front. A missing connection or
 * security code is explained on the calling screen itself.
 */
export function useQueryFailure(data: QueryState, { isMissing = false, extra, tell }: Failure) {
  const hasConnection = useConnectionResponse({ data });
  // False if there is data already, which stays even if a refetch fails.
  const isWithoutAnswer = useErrorResponse({ data });
  const { error } = data;
  const hasFailed = isMissing || (isWithoutAnswer && hasConnection && !hasOTPError(error));
  // Each failure opens one error screen, however often the query is repeated beneath it. A link can reuse the calling
  // screen for another record.
  const question = Object.values(extra).join();
  const told = useRef<string>(undefined);
  const report = useEffectEvent(() => {
    if (told.current === question) return;
    told.current = question;
    if (error) captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra } });
    tell();
  });
  const isDue = useIsScreenInFront() && hasFailed;
  useEffect(() => {
    if (isDue) report();
  }, [isDue]);
}
