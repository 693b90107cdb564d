/*
 * Prepares the provisioning kit, fetches the card's data and pushes the card to Apple Wallet.
 * Failures are reported and then passed to the caller as a plain signal without the error.
 */
import { appleWallet } from '@/core/platform/phone-wallets';
import { usePromiseState } from '@/components/hooks';
import { holderName, reportWalletFailure, withCardData } from '../cardData';
import type { PhoneWalletCard } from '../types';

type Options = { onError?: () => void; onSuccess?: () => void };

/** Adds a card to Apple Wallet, one at a time. Without that wallet it does nothing. */
export function useAddToAppleWallet({ onError, onSuccess }: Options = {}) {
  const [add, loading] = usePromiseState(async (card: PhoneWalletCard) => {
    if (!appleWallet.isAppleWalletLibraryAvailable()) return;
    try {
      await appleWallet.initializeProvisioning();
      const isAdded = await withCardData(card, (parameters) =>
        appleWallet.pushCardToAppleWallet(parameters, holderName(card)),
      );
      // A false result is turned into an error, so it takes the same path as a rejected call.
      if (!isAdded) throw new Error('Unable to push card to Apple Wallet');
    } catch (error) {
      reportWalletFailure(error);
      onError?.();
      return;
    }
    // Stands outside the try block, so an error thrown by the callback isn't treated as a failed
    // addition.
    onSuccess?.();
  });
  return [add, { loading }] as const;
}
