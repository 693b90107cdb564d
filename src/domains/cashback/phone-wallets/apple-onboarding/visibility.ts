import { useEffect, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { appleWallet } from '@/core/platform/phone-wallets';
import { useGetCbcWalletQuery } from '../../wallet';
import { AppleWalletStatus, findAppleWalletStatus } from '../apple/appleWalletStatus';
import { isSecureElementPassRequiresActivation } from '../apple/passes';
import { reportWalletFailure } from '../cardData';
import {
  useCashbackAppleWalletOnboarding,
  useCashbackAppleWalletVerification,
} from '../phoneWalletPreferences';
import type { PaymentPass, PhoneWalletCard } from '../types';

/** The wallet's cards. Undefined on phones without Apple Wallet, or if the flag is off. */
function useCards(walletId: string) {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_APPLE_WALLET, false);
  const { data } = useGetCbcWalletQuery({ variables: { walletId }, context: { withCastleToken: true } });
  return isOffered && appleWallet.isAppleWalletLibraryAvailable() ? data?.wallet?.cards : undefined;
}
type Cards = NonNullable<ReturnType<typeof useCards>>;

async function findCardsToAdd(cards: Cards) {
  const statuses = await Promise.all(cards.map(findAppleWalletStatus));
  return cards.filter((_, place) => statuses[place] === AppleWalletStatus.canAdd);
}

async function findPassesToVerify(cards: Cards): Promise<PaymentPass[]> {
  const onPhone = await appleWallet.getAppleWalletPasses();
  const onWatch = await appleWallet.getAppleWalletRemoteSecureElementPasses();
  const waiting = new Map<string, PaymentPass>();
  for (const pass of [...onPhone, ...onWatch].filter(isSecureElementPassRequiresActivation)) {
    const card = cards.find(({ last4Digits }) => last4Digits === pass.primaryAccountNumberSuffix);
    const key = pass.serialNumber;
    // A paired watch may have the same pass as the phone.
    if (card && !waiting.has(key)) waiting.set(key, { key, card, remote: !onPhone.includes(pass) });
  }
  return [...waiting.values()];
}

function useFound<Found>(find: (cards: Cards) => Promise<Found[]>, cards: Cards | null | undefined) {
  const [found, setFound] = useState<Found[]>([]);
  useEffect(() => {
    if (!cards) return undefined;
    let isOver = false;
    find(cards).then((all) => isOver || setFound(all), reportWalletFailure);
    return () => {
      isOver = true;
    };
  }, [find, cards]);
  return cards ? found : [];
}

/** Whether to offer Apple Wallet when the customer opens a wallet, and for which cards. Once per phone. */
export function useAppleWalletOnboardingVisibility(walletId: string): [boolean, PhoneWalletCard[]] {
  const [offeredAt] = useCashbackAppleWalletOnboarding();
  const cards = useFound(findCardsToAdd, useCards(walletId));
  return [!offeredAt && cards.length > 0, cards];
}

/** Whether to remind the customer of cards in Apple Wallet that still have to be verified. Once per card. */
export function useAppleWalletVerificationVisibility(walletId: string): [boolean, PaymentPass[]] {
  const [known] = useCashbackAppleWalletVerification();
  const passes = useFound(findPassesToVerify, useCards(walletId)).filter(({ key }) => !known.includes(key));
  return [passes.length > 0, passes];
}
