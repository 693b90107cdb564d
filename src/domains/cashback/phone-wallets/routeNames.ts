/*
 * Defines the phone wallet screens' routes together with the parameters that each accepts, so that
 * callers of `navigate` and `useRouteParams` share one definition.
 */
import { route } from '@/core/navigation/route';
import type { PaymentPass, PhoneWalletCard } from './types';

/**
 * Required wherever it is used, and it matches `:walletId` in those routes' links.
 */
type InWallet = { walletId: string };

/** The cards are missing when a link opens the screen. */
export const PhoneWalletsRoutes = {
  AddToGoogleOnboarding: route<InWallet & { card?: PhoneWalletCard; isSingleCard?: boolean }>(
    'CashbackAddToGoogleOnboarding',
  ),
  AddToAppleWallet: route<{ serialNumber?: string }>('CashbackAddToAppleWallet'),
  AddToAppleOnboarding: route<InWallet & { cards?: PhoneWalletCard[] }>('CashbackAddToAppleOnboarding'),
  AddToAppleVerification: route<InWallet & { paymentPasses?: PaymentPass[] }>(
    'CashbackAddToAppleVerification',
  ),
  AddToAppleSuccess: route<InWallet>('CashbackAddToAppleSuccess'),
};
