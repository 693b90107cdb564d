import { useEffect, useEffectEvent, useRef } from 'react';
import { captureException } from '@/core/crash';
import { useConnectionResponse, useErrorResponse, type QueryState } from '@/components/hooks';
import { hasOTPError } from '@/components/response-handler/hasOTPError';
import { useIsScreenInFront } from '@/design-system/useIsScreenInFront';

type Failure = {
  /** What was asked for isn't there, which the answer says in its own way. */
  isMissing?: boolean;
  /** For the report. */
  extra: Record<string, string>;
  /** Opens the screen that says so to the customer. */
  tell: () => void;
};

/**
 * Says once that something couldn't be loaded, to a customer who is on its screen or comes back there. A missing
 * connection or code is explained where it would stand.
 */
export function useQueryFailure(data: QueryState, { isMissing = false, extra, tell }: Failure) {
  const hasConnection = useConnectionResponse({ data });
  // What is there stays, whatever becomes of a refresh.
  const isWithoutAnswer = useErrorResponse({ data });
  const { error } = data;
  const hasFailed = isMissing || (isWithoutAnswer && hasConnection && !hasOTPError(error));
  // One failure is one message, however often the question is asked again beneath it. A link may bring another question.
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
