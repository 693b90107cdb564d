import { useEffect } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { appleWallet } from '@/core/platform/phone-wallets';
import { reportWalletFailure } from '../cardData';
import { IssuerExtensionHandler } from './IssuerExtensionHandler';

/**
 * The part of the Apple Wallet extension without a screen. Once its handler is registered, it stays, even if the flag
 * changes. Nothing starts the extension yet: it needs Apple's provisioning kit and a target of its own in the iOS
 * project.
 */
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
