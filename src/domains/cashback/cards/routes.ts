/*
 * Maps the route names of the cards domain to their components and to the way in which they open.
 * An entry either belongs to the Cashback tab's stack or is presented as a modal. Those in the
 * stack all have a link, whose `:name` parts supply the route's parameters, so they must match the
 * parameter names declared in `CardsRoutes`. Among the modals only the terms have a link; the
 * others are opened from within the app.
 */
import { TabRoutes, type RouteEntry } from '@/core/navigation';
import { CardsRoutes } from './routeNames';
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
import { OrderPhysicalCardError, OrderPhysicalCardSuccess } from './order/orderPages';
import { Cards } from './overview/Cards';

export const cardsRoutes: RouteEntry[] = [
  {
    name: CardsRoutes.WalletCards,
    // `getComponent` is a function, so the imported component is read when it is called and not
    // while this array is being built.
    getComponent: () => Cards,
    link: 'wallet/:walletId/cards',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.ViewCardDetails,
    getComponent: () => ViewCardDetails,
    link: 'wallet/:walletId/card/:cardId/details',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.ViewPin,
    // The path fills only `walletId` and `cardId`. The optional parameters of this route are for
    // navigation inside the app.
    getComponent: () => ViewPin,
    link: 'wallet/:walletId/card/:cardId/pin',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.Terms,
    // The one entry with both a link and a modal presentation. Its `walletId` is optional, so the
    // app can open the terms without a wallet.
    getComponent: () => Terms,
    link: 'wallet/:walletId/settings/terms',
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.Activation,
    // `walletid` is in lower case here, just as in the route's parameters. Changing one without
    // the other would lose the value. The link's `cardId` is also separate from
    // `cardIdToActivate`, which the cards screen passes.
    getComponent: () => Activation,
    link: 'wallet/:walletid/card/:cardId/activate',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.ActivationSuccess,
    getComponent: () => ActivationSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.OneFinalThing,
    getComponent: () => OneFinalThing,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.AuthorisePayment,
    getComponent: () => AuthorisePayment,
    link: 'wallet/:walletId/challenge/:challengeToken',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.AuthorisePaymentInFront,
    // Uses the same component as the entry above, but as a modal and under its own name, so it can
    // lie over a payment that is in progress without switching to the Cashback stack.
    getComponent: () => AuthorisePayment,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.AuthorisePaymentHelp,
    getComponent: () => Help,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.AuthorisePaymentAccepted,
    getComponent: () => Accepted,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.AuthorisePaymentDeclined,
    getComponent: () => Declined,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.AuthorisePaymentError,
    getComponent: () => AuthorisePaymentError,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.MagstripeEnable,
    // The transaction in the path is the refused payment that led here. The switch on the cards
    // screen enables the same setting without this route.
    getComponent: () => EnableMagstripe,
    link: 'wallet/:walletId/transaction/:transactionId/action/magstripe',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.MagstripeEnableSuccess,
    getComponent: () => MagstripeEnableSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.OrderPhysicalCard,
    getComponent: () => OrderPhysicalCard,
    link: 'wallet/:walletId/card/:cardId/order-physical',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.OrderPhysicalCardSuccess,
    // The outcome screens of an order take just the wallet, and have no link because they make
    // sense only after an attempt.
    getComponent: () => OrderPhysicalCardSuccess,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.OrderPhysicalCardError,
    getComponent: () => OrderPhysicalCardError,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.OpenBankingConsents,
    getComponent: () => OpenBankingConsents,
    link: 'wallet/:walletId/open-banking',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.OpenBankingRevokeConsent,
    // `:id` is the consent's parameter in this route, while accepting a consent takes a
    // `:sessionId` in the same position. The last part of the path tells the two links apart.
    getComponent: () => RevokeConsent,
    link: 'wallet/:walletId/open-banking/:id/revoke',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.OpenBankingAcceptConsent,
    getComponent: () => AcceptConsent,
    link: 'wallet/:walletId/open-banking/:sessionId/accept',
    stack: TabRoutes.Cashback,
  },
  {
    name: CardsRoutes.OpenBankingConsentError,
    getComponent: () => ConsentError,
    options: { presentation: 'modal' },
  },
  {
    name: CardsRoutes.EditCardholderOnboardingModal,
    // With the gesture disabled, a swipe can't close this modal.
    getComponent: () => EditCardholderModal,
    options: { presentation: 'modal', gestureEnabled: false },
  },
];
