/*
 * Decides whether to offer Google Wallet for the wallet's primary card. The flag and the stored
 * moment of an earlier offer select a candidate, the effect checks its token, and the offer is
 * made only after the answer is `tokenNotFound`.
 */
import { useEffect, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { getPrimaryCard } from '../../cards';
import { useGetCbcWalletQuery } from '../../wallet';
import { useCashbackGoogleWalletOnboarding } from '../phoneWalletPreferences';
import type { PhoneWalletCard } from '../types';
import { GoogleWalletCheckResult, checkGoogleWalletTokenStatus } from './tokenStatus';

/** Whether to offer Google Wallet when the customer opens a wallet, and for which card. Once per phone. */
export function useGoogleWalletOnboardingVisibility(walletId: string): [boolean, PhoneWalletCard?] {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_GOOGLE_WALLET, false);
  const [offeredAt] = useCashbackGoogleWalletOnboarding();
  const { data } = useGetCbcWalletQuery({ variables: { walletId }, context: { withCastleToken: true } });
  const card = getPrimaryCard(data?.wallet?.cards ?? []);
  const candidate = isOffered && !offeredAt ? card : undefined;

  const [missing, setMissing] = useState<PhoneWalletCard>();
  useEffect(() => {
    if (!candidate) return undefined;
    // Each run of the effect has its own `isOver`, so a late answer for an earlier candidate can't
    // overwrite the current one.
    let isOver = false;
    void checkGoogleWalletTokenStatus(candidate).then((result) => {
      if (!isOver) setMissing(result === GoogleWalletCheckResult.tokenNotFound ? candidate : undefined);
    });
    return () => {
      isOver = true;
    };
  }, [candidate]);

  // `missing` can lag behind: if it holds card A while the candidate is already B, the ids differ
  // and nothing is offered until B's check is done.
  return candidate && candidate.id === missing?.id ? [true, candidate] : [false];
}
