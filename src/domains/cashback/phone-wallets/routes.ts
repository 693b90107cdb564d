import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { CashbackRoutes } from '../routeNames';
import { AddToAppleWallet } from './apple-activation/AddToAppleWallet';
import { AppleOnboarding } from './apple-onboarding/AppleOnboarding';
import { AppleVerification } from './apple-onboarding/AppleVerification';
import { SuccessScreen } from './apple-onboarding/SuccessScreen';
import { AddToGoogleOnboarding } from './google/AddToGoogleOnboarding';

export const phoneWalletsRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.AddToGoogleOnboarding,
    getComponent: () => AddToGoogleOnboarding,
    link: 'wallet/:walletId/add-to-wallet/google/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToAppleOnboarding,
    getComponent: () => AppleOnboarding,
    link: 'wallet/:walletId/add-to-wallet/apple/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToAppleVerification,
    getComponent: () => AppleVerification,
    link: 'wallet/:walletId/add-to-wallet/apple/verification',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToAppleWallet,
    getComponent: () => AddToAppleWallet,
    link: 'add-to-wallet/apple',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AddToAppleSuccess,
    getComponent: () => SuccessScreen,
    link: 'wallet/:walletId/add-to-wallet/apple/success',
    stack: TabRoutes.Cashback,
  },
];
