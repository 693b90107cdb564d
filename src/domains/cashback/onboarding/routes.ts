import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { CashbackRoutes } from '../routeNames';
import { EditCardholderEmail } from './cardholder/EditCardholderEmail';
import { EditCardholderMobile } from './cardholder/EditCardholderMobile';
import { ViewCardholderDetails } from './cardholder/ViewCardholderDetails';
import { IDVerification } from './identity/IDVerification';
import { SignupError } from './signup/results/results';
import { Signup } from './signup/Signup';

export const onboardingRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.Signup,
    getComponent: () => Signup,
    link: 'signup',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.SignupError,
    getComponent: () => SignupError,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.IDVerification,
    getComponent: () => IDVerification,
    link: 'id-verification',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ViewCardholderDetails,
    getComponent: () => ViewCardholderDetails,
    link: 'wallet/:walletId/card/:cardId/cardholder/details',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.EditCardholderEmail,
    getComponent: () => EditCardholderEmail,
    link: 'wallet/:walletId/card/:cardId/cardholder/email',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.EditCardholderMobile,
    getComponent: () => EditCardholderMobile,
    link: 'wallet/:walletId/card/:cardId/cardholder/mobile',
    stack: TabRoutes.Cashback,
  },
];
