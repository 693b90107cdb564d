import { useEffect, useState } from 'react';
import { deviceInfo } from '@/core/platform/device';
import { googleWallet, type GoogleWalletLaunch } from '@/core/platform/phone-wallets';
import { reportWalletFailure } from '../cardData';

/** Marks the wallet's request to activate a card. */
const activationAction = `${deviceInfo.bundleId}.ACTIVATE_TOKEN`;

/** Google Wallet itself, and the phone's services that ask in its name. Any other app can send the same request. */
const CALLERS = ['com.google.android.gms', 'com.google.android.apps.walletnfcrel'];

/** What this root was started for. */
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

/** Closes this root and shows the wallet that started it. */
export const sendUserToGoogleWallet = () => {
  googleWallet.sendUserToGoogleWallet().catch(reportWalletFailure);
};
