/*
 * Connects each phone wallet route to its screen, its link and the way it is presented. The offers
 * and the verification open as modals, while the other two screens belong to the stack of the
 * Cashback tab.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { PhoneWalletsRoutes } from './routeNames';
import { AddToAppleWallet } from './apple-activation/AddToAppleWallet';
import { AppleOnboarding } from './apple-onboarding/AppleOnboarding';
import { AppleVerification } from './apple-onboarding/AppleVerification';
import { SuccessScreen } from './apple-onboarding/SuccessScreen';
import { AddToGoogleOnboarding } from './google/AddToGoogleOnboarding';

export const phoneWalletsRoutes: RouteEntry[] = [
  {
    name: PhoneWalletsRoutes.AddToGoogleOnboarding,
    // A function, so the component is looked up when the screen is needed and not while this list
    // is being built.
    getComponent: () => AddToGoogleOnboarding,
    link: 'wallet/:walletId/add-to-wallet/google/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: PhoneWalletsRoutes.AddToAppleOnboarding,
    getComponent: () => AppleOnboarding,
    link: 'wallet/:walletId/add-to-wallet/apple/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: PhoneWalletsRoutes.AddToAppleVerification,
    getComponent: () => AppleVerification,
    link: 'wallet/:walletId/add-to-wallet/apple/verification',
    options: { presentation: 'modal' },
  },
  {
    name: PhoneWalletsRoutes.AddToAppleWallet,
    // This link has no wallet in its path. The serial number is listed separately, and the route
    // treats it as optional, so the screen must cope without it.
    getComponent: () => AddToAppleWallet,
    link: 'add-to-wallet/apple',
    linkParams: ['serialNumber'],
    stack: TabRoutes.Cashback,
  },
  {
    name: PhoneWalletsRoutes.AddToAppleSuccess,
    getComponent: () => SuccessScreen,
    link: 'wallet/:walletId/add-to-wallet/apple/success',
    stack: TabRoutes.Cashback,
  },
];
