/*
 * Finds the pass that Apple Wallet wants activated, pairs it with one of the customer's cards and
 * supplies the function that activates it. useWalletRequest runs the search on mount and the
 * activation on accept, and turns anything thrown in either into a reported failure. The hook adds
 * the tracking of a cancel and remembers the serial number.
 */
import { useEffect } from 'react';
import { client } from '@/core/graphql/client';
import { appleWallet, type AppleWalletPass } from '@/core/platform/phone-wallets';
import { Status, useWalletRequest, type Request } from '../activation/useWalletRequest';
import { useTrackCashbackAppleWalletConfirmationCancelButtonClicked } from '../analytics';
import {
  findSecureElementPassesBySerialNumber,
  flattenCards,
  isSecureElementPassActivated,
  isSecureElementPassRequiresActivation,
} from '../apple/passes';
import { withCardData } from '../cardData';
import { GetCbcWalletsForDigitalProviderDocument } from '../phoneWallets.generated';
import { useSetCashbackAppleWalletVerification } from '../phoneWalletPreferences';
import type { PhoneWalletCard } from '../types';

/** Finds the pass and its card. A paired watch may have a pass with the same serial number. */
async function findRequest(serialNumber: string): Promise<Request> {
  if (!appleWallet.isAppleWalletLibraryAvailable()) return { status: Status.notRequired };
  // Skips the cache, so the cards are those the server knows now.
  const { data } = await client.query({
    query: GetCbcWalletsForDigitalProviderDocument,
    fetchPolicy: 'network-only',
  });
  const cards = flattenCards(data?.wallets);
  if (cards.length === 0) return { status: Status.notRequired };

  const onPhone = await appleWallet.getAppleWalletPasses();
  const onWatch = await appleWallet.getAppleWalletRemoteSecureElementPasses();
  const passes = findSecureElementPassesBySerialNumber([...onPhone, ...onWatch], serialNumber);
  // A pass that still needs activation wins over an activated one. If the phone's pass is active
  // and the watch's is pending, the pending one is offered. Only when none is pending does an
  // active pass mean alreadyAdded, and no match at all means notRequired.
  const pass = passes.find(isSecureElementPassRequiresActivation);
  if (!pass) {
    return { status: passes.some(isSecureElementPassActivated) ? Status.alreadyAdded : Status.notRequired };
  }
  const card = cards.find(({ last4Digits }) => last4Digits === pass.primaryAccountNumberSuffix);
  // Returned and not thrown, so this failure is shown without being reported.
  if (!card?.providerId) return { status: Status.failure };
  return { status: Status.ready, card, activate: () => activate(card, pass) };
}

async function activate(card: PhoneWalletCard, pass: AppleWalletPass): Promise<Status> {
  const data = await withCardData(card, appleWallet.getAppleWalletActivationData, {
    withoutSecret: 'Apple Pay card secret could not be generated',
  });
  const isActivated = await appleWallet.activateAppleWalletCard(pass, data);
  // A refusal comes back as false, and throwing makes it take the same path as any other error.
  if (!isActivated) throw new Error('Apple Pay card activation failed');
  return Status.success;
}

/** Activates the card of a pass in Apple Wallet. */
export function useAppleWalletConfirmation(serialNumber: string) {
  const activation = useWalletRequest(() => findRequest(serialNumber));
  const trackCancelled = useTrackCashbackAppleWalletConfirmationCancelButtonClicked();

  // The number is stored on mount whatever the outcome, even after a cancel. The Set keeps a
  // repeated visit from storing it twice.
  const remember = useSetCashbackAppleWalletVerification();
  // Remembers the card, so that the reminder in the app's wallet doesn't ask about it again.
  useEffect(() => remember((known) => [...new Set([...known, serialNumber])]), [remember, serialNumber]);

  return {
    ...activation,
    // Must come after the spread, or the plain cancel would replace it.
    cancel: () => {
      trackCancelled();
      activation.cancel();
    },
  };
}
