import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { appleWallet } from '@/core/platform/phone-wallets';
import type { CashbackCardType } from '../../cards';
import { reportWalletFailure } from '../cardData';

/** What Apple Wallet could do with a card. */
export const AppleWalletStatus = {
  /** It can't take the card, or there is no such wallet. */
  unavailable: 'unavailable',
  added: 'added',
  canAdd: 'canAdd',
  /** It sends a code to the cardholder's mobile number, which nobody has told the supplier yet. */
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

/** The status of the card that was asked about last, and what asks. An answer about an earlier card is dropped. */
export function useAppleWalletStatus(): readonly [AppleWalletStatus, (card: Card) => Promise<void>] {
  const [{ status }, setKnown] = useState({
    cardId: '',
    status: AppleWalletStatus.unavailable as AppleWalletStatus,
  });
  const refresh = useCallback(async (card: Card) => {
    const cardId = card.id;
    setKnown((known) =>
      known.cardId === cardId ? known : { cardId, status: AppleWalletStatus.unavailable },
    );
    const found = await findAppleWalletStatus(card);
    setKnown((known) => (known.cardId === cardId ? { cardId, status: found } : known));
  }, []);
  return [status, refresh];
}

/** Whether the cards screen offers the wallet. */
export const canAddToAppleWallet = (status: AppleWalletStatus) =>
  status === AppleWalletStatus.canAdd || status === AppleWalletStatus.mobileNeeded;

/** Calls back when a card has come to the wallet or gone from it, in the app or outside. */
export function useListenForAppleWalletChanges(onChange: () => void) {
  const change = useEffectEvent(onChange);
  useEffect(() => appleWallet.listenForAppleWalletChanges(() => change()), []);
}
