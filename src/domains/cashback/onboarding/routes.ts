/*
 * Ties each onboarding route to the component that it shows. All entries but the sign-up error
 * also have a link path and belong to the stack of the Cashback tab. The `:walletId` and `:cardId`
 * parts of the cardholder paths are spelled like the fields of `Card` in `routeNames.ts`, so
 * renaming one means renaming the other.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { OnboardingRoutes } from './routeNames';
import { EditCardholderEmail } from './cardholder/EditCardholderEmail';
import { EditCardholderMobile } from './cardholder/EditCardholderMobile';
import { ViewCardholderDetails } from './cardholder/ViewCardholderDetails';
import { IDVerification } from './identity/IDVerification';
import { SignupError } from './signup/results/signupResults';
import { Signup } from './signup/Signup';

export const onboardingRoutes: RouteEntry[] = [
  {
    name: OnboardingRoutes.Signup,
    getComponent: () => Signup,
    link: 'signup',
    stack: TabRoutes.Cashback,
  },
  {
    name: OnboardingRoutes.SignupError,
    // A modal that has neither a link path nor a tab's stack, unlike its neighbours.
    getComponent: () => SignupError,
    options: { presentation: 'modal' },
  },
  {
    name: OnboardingRoutes.IDVerification,
    getComponent: () => IDVerification,
    link: 'id-verification',
    stack: TabRoutes.Cashback,
  },
  {
    name: OnboardingRoutes.ViewCardholderDetails,
    getComponent: () => ViewCardholderDetails,
    link: 'wallet/:walletId/card/:cardId/cardholder/details',
    stack: TabRoutes.Cashback,
  },
  {
    name: OnboardingRoutes.EditCardholderEmail,
    getComponent: () => EditCardholderEmail,
    link: 'wallet/:walletId/card/:cardId/cardholder/email',
    stack: TabRoutes.Cashback,
  },
  {
    name: OnboardingRoutes.EditCardholderMobile,
    getComponent: () => EditCardholderMobile,
    link: 'wallet/:walletId/card/:cardId/cardholder/mobile',
    stack: TabRoutes.Cashback,
  },
];
