/*
 * Names the onboarding screens. The three cardholder routes also carry the type of their
 * parameters, the ids of a wallet and a card.
 */
import { route } from '@/core/navigation/route';

type Card = { walletId: string; cardId: string };

export const OnboardingRoutes = {
  Signup: route('CashbackSignup'),
  /** No screen opens this one yet. */
  SignupError: route('CashbackSignupError'),
  IDVerification: route('CashbackIDVerification'),
  ViewCardholderDetails: route<Card>('CashbackViewCardholderDetails'),
  EditCardholderEmail: route<Card>('EditCardholderEmail'),
  EditCardholderMobile: route<Card>('EditCardholderMobile'),
};
