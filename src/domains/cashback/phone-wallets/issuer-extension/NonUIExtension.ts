import { useEffect } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { appleWallet } from '@/core/platform/phone-wallets';
import { reportWalletFailure } from '../cardData';
import { IssuerExtensionHandler } from './IssuerExtensionHandler';

/** The part of the extension that nobody sees. Once it answers, it goes on, whatever becomes of the flag. */
export function NonUIExtension() {
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_APPLE_WALLET, false);
  useEffect(() => {
    appleWallet.initializeProvisioning().catch(reportWalletFailure);
  }, []);
  useEffect(() => {
    if (isOffered) appleWallet.answerIssuerExtension(IssuerExtensionHandler);
  }, [isOffered]);
  return null;
}
