import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { appleWallet } from '@/core/platform/phone-wallets';
import type { CashbackCardType } from '../../cards';
import { reportWalletFailure } from '../cardData';

/** Whether a card can be added to Apple Wallet. */
export const AppleWalletStatus = {
  /** The card can't be added, or the phone has no Apple Wallet. */
  unavailable: 'unavailable',
  added: 'added',
  canAdd: 'canAdd',
  /** The cardholder's mobile number is missing, to which a code has to be sent. */
  mobileNeeded: 'mobileNeeded',
} as const;
export type AppleWalletStatus = (typeof AppleWalletStatus)[keyof typeof AppleWalletStatus];

type Card = Pick<CashbackCardType, 'id' | 'last4Digits' | 'providerId'> & {
  holderDetails: { mobile?: string | null };
};

export async function findAppleWalletStatus({
  last4Digits,
  providerId,
  holderDetails,
}: Card): Promise<AppleWalletStatus> {
  if (!providerId || !appleWallet.isAppleWalletLibraryAvailable()) return AppleWalletStatus.unavailable;
  try {
    if (await appleWallet.paymentPassSuffixExistsInAppleWallet(last4Digits)) return AppleWalletStatus.added;
    return holderDetails.mobile ? AppleWalletStatus.canAdd : AppleWalletStatus.mobileNeeded;
  } catch (error) {
    reportWalletFailure(error);
    return AppleWalletStatus.unavailable;
  }
}

/**
 * The status of the last checked card once it is known, and the function that checks a card. Late results for earlier
 * cards are dropped.
 */
export function useAppleWalletStatus(): readonly [
  AppleWalletStatus | undefined,
  (card: Card) => Promise<void>,
] {
  const [{ status }, setKnown] = useState<{ cardId: string; status?: AppleWalletStatus }>({ cardId: '' });
  const refresh = useCallback(async (card: Card) => {
    const cardId = card.id;
    setKnown((known) => (known.cardId === cardId ? known : { cardId }));
    const found = await findAppleWalletStatus(card);
    setKnown((known) => (known.cardId === cardId ? { cardId, status: found } : known));
  }, []);
  return [status, refresh];
}

/** Whether the cards screen offers the wallet. */
export const canAddToAppleWallet = (status?: AppleWalletStatus) =>
  status === AppleWalletStatus.canAdd || status === AppleWalletStatus.mobileNeeded;

/** Calls back when a card was added to Apple Wallet or removed from it, in the app or elsewhere. */
export function useListenForAppleWalletChanges(onChange: () => void) {
  const change = useEffectEvent(onChange);
  useEffect(() => appleWallet.listenForAppleWalletChanges(() => change()), []);
}
