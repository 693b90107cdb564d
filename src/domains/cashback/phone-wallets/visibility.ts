import type { PaymentPass, PhoneWalletCard } from '../types';

// Whether it's time to offer the phone's own wallet. Nothing is offered until the app can talk to that wallet.

type Cards = PhoneWalletCard[];

export const useAppleWalletOnboardingVisibility = (_walletId: string): [boolean, Cards] => [false, []];

export const useAppleWalletVerificationVisibility = (_walletId: string): [boolean, PaymentPass[]] => [
  false,
  [],
];
