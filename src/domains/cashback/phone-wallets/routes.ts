import { TabRoutes, type RouteEntry } from '@/app/navigation';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { CashbackRoutes } from '../routeNames';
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
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/add-to-wallet/apple/onboarding',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToAppleVerification,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/add-to-wallet/apple/verification',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AddToAppleWallet,
    getComponent: () => NotBuiltScreen,
    link: 'add-to-wallet/apple',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AddToAppleSuccess,
    getComponent: () => NotBuiltScreen,
    link: 'wallet/:walletId/add-to-wallet/apple/success',
    stack: TabRoutes.Cashback,
  },
];
