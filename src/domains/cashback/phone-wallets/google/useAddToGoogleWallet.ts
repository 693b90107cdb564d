/*
 * Adds a card to Google Wallet or completes one that is there unverified. `add` first looks for
 * the Google Wallet app and opens its store page if it is missing; otherwise `addNow` prepares
 * provisioning and then either completes or pushes the card. The returned `loading` belongs to
 * `addNow`, so it stays off during the look for the app and on the way to the store.
 */
import { openStorePage } from '@/core/platform/links';
import { googleWallet } from '@/core/platform/phone-wallets';
import { InfoAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';
import { holderName, reportWalletFailure, withCardData } from '../cardData';
import type { PhoneWalletCard } from '../types';
import { GoogleWalletCheckResult } from './tokenStatus';

const GOOGLE_WALLET_APP = 'com.google.android.apps.walletnfcrel';

const openGooglePlayStoreApp = () =>
  openStorePage(GOOGLE_WALLET_APP).catch(() =>
    InfoAlert('Could not open google wallet app in the PlayStore.'),
  );

/**
 * Looks the token up anew, since the earlier check passes on only its result, and the card may
 * have been removed since.
 */
async function completeCard(card: PhoneWalletCard) {
  const token = await withCardData(card, googleWallet.checkGoogleWalletForCardToken);
  if (!token) throw new Error('Google Wallet no longer has the card');
  await googleWallet.tokenizeCardForGoogleWallet(token, holderName(card));
}

async function pushCard(card: PhoneWalletCard) {
  const isAdded = await withCardData(card, (parameters) =>
    googleWallet.pushCardToGoogleWallet(parameters, holderName(card), {}),
  );
  // A push without success can resolve instead of rejecting, so it is turned into an error that
  // gets reported and keeps `onSuccess` from running.
  if (!isAdded) throw new Error('Unable to push card to Google Pay');
}

/**
 * Adds a card to Google Wallet, or verifies it there if the last check has found it unverified. Only one runs at a
 * time. Failures are reported, and the customer can try again.
 */
export function useAddToGoogleWallet({ onSuccess }: { onSuccess?: () => void } = {}) {
  const [addNow, loading] = usePromiseState(
    async (card: PhoneWalletCard, checkResult?: GoogleWalletCheckResult) => {
      try {
        await googleWallet.initializeProvisioning();
        if (checkResult === GoogleWalletCheckResult.verificationNeeded) await completeCard(card);
        else await pushCard(card);
        onSuccess?.();
      } catch (error) {
        reportWalletFailure(error);
      }
    },
  );
  const [add] = usePromiseState(async (...card: Parameters<typeof addNow>) => {
    if (await googleWallet.isGoogleWalletInstalled()) await addNow(...card);
    else await openGooglePlayStoreApp();
  });
  return [add, { loading }] as const;
}
