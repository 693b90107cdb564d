import { deviceInfo } from '@/core/platform/device';
import { googleWallet, type GoogleWalletToken } from '@/core/platform/phone-wallets';
import { reportWalletFailure, withCardData } from '../cardData';
import type { PhoneWalletCard } from '../types';

/** What Google Wallet has of a card. */
export const GoogleWalletCheckResult = {
  /** The card is there, and needs nothing from the app. */
  tokenVerified: 'tokenVerified',
  tokenNotFound: 'tokenNotFound',
  /** The card is there, and waits for its issuer to know the cardholder. */
  verificationNeeded: 'verificationNeeded',
  error: 'error',
  /** This phone has another wallet. */
  invalidPlatform: 'invalidPlatform',
} as const;
export type GoogleWalletCheckResult = (typeof GoogleWalletCheckResult)[keyof typeof GoogleWalletCheckResult];

export const isGoogleWalletTokenNotFoundError = (error: unknown) =>
  (error as { code?: unknown } | undefined)?.code === 'GOOGLE_PAY_TOKEN_NOT_FOUND';

export const needsVerification = ({ tokenState }: GoogleWalletToken) =>
  tokenState === 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION';

async function checkGoogleWalletTokenStatus(
  card: Pick<PhoneWalletCard, 'id' | 'providerId'>,
): Promise<GoogleWalletCheckResult> {
  if (deviceInfo.os !== 'android') return GoogleWalletCheckResult.invalidPlatform;
  try {
    await googleWallet.initializeProvisioning();
    const token = await withCardData(card, googleWallet.checkGoogleWalletForCardToken);
    if (!token) return GoogleWalletCheckResult.tokenNotFound;
    return needsVerification(token)
      ? GoogleWalletCheckResult.verificationNeeded
      : GoogleWalletCheckResult.tokenVerified;
  } catch (error) {
    if (isGoogleWalletTokenNotFoundError(error)) return GoogleWalletCheckResult.tokenNotFound;
    reportWalletFailure(error);
    return GoogleWalletCheckResult.error;
  }
}

/** Asks Google Wallet for a card, anew at each call. It never fails: that is one of the results. */
export const useGoogleWalletTokenStatus = () => checkGoogleWalletTokenStatus;
