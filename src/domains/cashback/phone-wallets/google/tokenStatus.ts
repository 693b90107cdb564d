import { deviceInfo } from '@/core/platform/device';
import { googleWallet, type GoogleWalletToken } from '@/core/platform/phone-wallets';
import { reportWalletFailure, withCardData } from '../cardData';
import type { PhoneWalletCard } from '../types';

/** The result of a check whether Google Wallet has a card. */
export const GoogleWalletCheckResult = {
  /** Google Wallet has the card, and there is nothing to do. */
  tokenVerified: 'tokenVerified',
  tokenNotFound: 'tokenNotFound',
  /** Google Wallet has the card, but the cardholder still has to be verified. */
  verificationNeeded: 'verificationNeeded',
  error: 'error',
  /** The phone isn't an Android phone. */
  invalidPlatform: 'invalidPlatform',
} as const;
export type GoogleWalletCheckResult = (typeof GoogleWalletCheckResult)[keyof typeof GoogleWalletCheckResult];

export const isGoogleWalletTokenNotFoundError = (error: unknown) =>
  (error as { code?: unknown } | undefined)?.code === 'GOOGLE_PAY_TOKEN_NOT_FOUND';

export const needsVerification = ({ tokenState }: GoogleWalletToken) =>
  tokenState === 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION';

/** Checks whether Google Wallet has a card. It never rejects: a failure is one of the results. */
export async function checkGoogleWalletTokenStatus(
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
