import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { CashbackRoutes } from '../routeNames';
import { Activation } from './activation/Activation';
import { ActivationSuccess } from './activation/ActivationSuccess';
import { OneFinalThing } from './activation/OneFinalThing';
import { Terms } from './activation/Terms';
import { Accepted } from './approval/Accepted';
import { AuthorisePayment } from './approval/AuthorisePayment';
import { AuthorisePaymentError } from './approval/AuthorisePaymentError';
import { Declined } from './approval/Declined';
import { Help } from './approval/Help';
import { EditCardholderModal } from './cardholder-prompt/EditCardholderModal';
import { AcceptConsent } from './consents/AcceptConsent';
import { ConsentError } from './consents/ConsentError';
import { OpenBankingConsents } from './consents/OpenBankingConsents';
import { RevokeConsent } from './consents/RevokeConsent';
import { ViewCardDetails, ViewPin } from './details/screens';
import { EnableMagstripe } from './magstripe/EnableMagstripe';
import { MagstripeEnableSuccess } from './magstripe/MagstripeEnableSuccess';
import { OrderPhysicalCard } from './order/OrderPhysicalCard';
import { OrderPhysicalCardError, OrderPhysicalCardSuccess } from './order/results';
import { Cards } from './overview/Cards';

export const cardsRoutes: RouteEntry[] = [
  {
    name: CashbackRoutes.WalletCards,
    getComponent: () => Cards,
    link: 'wallet/:walletId/cards',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ViewCardDetails,
    getComponent: () => ViewCardDetails,
    link: 'wallet/:walletId/card/:cardId/details',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ViewPin,
    getComponent: () => ViewPin,
    link: 'wallet/:walletId/card/:cardId/pin',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.Terms,
    getComponent: () => Terms,
    link: 'wallet/:walletId/settings/terms',
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.Activation,
    getComponent: () => Activation,
    link: 'wallet/:walletid/card/:cardId/activate',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.ActivationSuccess,
    getComponent: () => ActivationSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OneFinalThing,
    getComponent: () => OneFinalThing,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePayment,
    getComponent: () => AuthorisePayment,
    link: 'wallet/:walletId/challenge/:challengeToken',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.AuthorisePaymentInFront,
    getComponent: () => AuthorisePayment,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentHelp,
    getComponent: () => Help,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentAccepted,
    getComponent: () => Accepted,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentDeclined,
    getComponent: () => Declined,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.AuthorisePaymentError,
    getComponent: () => AuthorisePaymentError,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.MagstripeEnable,
    getComponent: () => EnableMagstripe,
    link: 'wallet/:walletId/transaction/:transactionId/action/magstripe',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.MagstripeEnableSuccess,
    getComponent: () => MagstripeEnableSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OrderPhysicalCard,
    getComponent: () => OrderPhysicalCard,
    link: 'wallet/:walletId/card/:cardId/order-physical',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OrderPhysicalCardSuccess,
    getComponent: () => OrderPhysicalCardSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OrderPhysicalCardError,
    getComponent: () => OrderPhysicalCardError,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.OpenBankingConsents,
    getComponent: () => OpenBankingConsents,
    link: 'wallet/:walletId/open-banking',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OpenBankingRevokeConsent,
    getComponent: () => RevokeConsent,
    link: 'wallet/:walletId/open-banking/:id/revoke',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OpenBankingAcceptConsent,
    getComponent: () => AcceptConsent,
    link: 'wallet/:walletId/open-banking/:sessionId/accept',
    stack: TabRoutes.Cashback,
  },
  {
    name: CashbackRoutes.OpenBankingConsentError,
    getComponent: () => ConsentError,
    options: { presentation: 'modal' },
  },
  {
    name: CashbackRoutes.EditCardholderOnboardingModal,
    getComponent: () => EditCardholderModal,
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
