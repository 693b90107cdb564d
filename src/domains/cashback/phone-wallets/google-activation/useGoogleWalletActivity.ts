import { useEffect, useState } from 'react';
import { deviceInfo } from '@/core/platform/device';
import { googleWallet, type GoogleWalletLaunch } from '@/core/platform/phone-wallets';
import { reportWalletFailure } from '../cardData';

/** The intent's action in Google Wallet's request to activate a card. */
const activationAction = `${deviceInfo.bundleId}.ACTIVATE_TOKEN`;

/** Google Wallet, and the Google services that send its requests. Any other app can send the same intent. */
const CALLERS = ['com.google.android.gms', 'com.google.android.apps.walletnfcrel'];

/** Finds out why this root was started. */
export function useGoogleWalletActivity() {
  const [launch, setLaunch] = useState<GoogleWalletLaunch>();
  useEffect(() => {
    googleWallet.getGoogleWalletLaunch().then(setLaunch, (error: unknown) => {
      reportWalletFailure(error);
      setLaunch({});
    });
  }, []);
  return {
    loading: launch === undefined,
    isActivation: launch?.action === activationAction && CALLERS.includes(launch.caller ?? ''),
    googleWalletToken: launch?.token,
  };
}

/** Closes this root and returns to Google Wallet. */
export const sendUserToGoogleWallet = () => {
  googleWallet.sendUserToGoogleWallet().catch(reportWalletFailure);
};
