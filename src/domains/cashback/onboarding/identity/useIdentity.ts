import { useAtomValue } from 'jotai';
import { useEffect, useMemo } from 'react';
import { uptime } from '@/core/platform/clock';
import { documentCheck } from './documentCheck';
import { useGetCbcAccountForIdVerificationQuery } from './identity.generated';
import { checkStateOf } from './identityRules';

/** Milliseconds until the API has to know about a check that was requested. */
const PATIENCE = 5 * 60_000;
const isRecent = (time: number) => uptime() - time < PATIENCE;

/**
 * The account with the state of its identity check. Once a check of photos is requested, its result is awaited, even if
 * the API doesn't say so yet.
 */
export function useIdentity() {
  const result = useGetCbcAccountForIdVerificationQuery({ context: { withCastleToken: true } });
  const known = result.data?.account;
  const check = useAtomValue(documentCheck.stateOf('customer'));
  const hasPhotos =
    check.status !== 'idle' &&
    check.input.state === (known && checkStateOf(known)) &&
    isRecent(check.input.sentAt);
  useEffect(() => {
    // Another state means that the API knows the photos. It may return to the same state later.
    if (known && !hasPhotos) documentCheck.forget('customer');
  }, [known, hasPhotos]);

  const isAwaited = hasPhotos && (check.status === 'running' || check.status === 'done');
  const account = useMemo(
    () =>
      isAwaited && known?.needsKycChecks
        ? { ...known, needsKycChecks: { ...known.needsKycChecks, reason: 'AWAITING_RESULT' } }
        : known,
    [known, isAwaited],
  );
  return {
    ...result,
    data: result.data && { account },
    /** The photos for the current state were uploaded. The customer isn't asked for them again. */
    hasPhotos,
    /** Their check is being requested. */
    isSending: hasPhotos && check.status === 'running',
  };
}
