/*
 * Gathers what the domains offer into two lists and has no logic of its own. The sandbox module
 * hands `resolvers` to the GraphQL API once, when it is loaded, and searches `services` by path on
 * each request. A domain can be in both lists, as insurance is, or in one, as energy is. Whatever
 * is left out of them can't be reached by a request, even if its module exists.
 */
import { accountResolvers } from './account/resolvers';
import { accountWeb } from './account-web/service';
import { billsResolvers } from './bills/resolvers';
import { billDocuments } from './bills/service';
import { cashbackResolvers } from './cashback/resolvers';
import { moneyResolvers } from './cashback/money/resolvers';
import { moneyService } from './cashback/money/service';
import { cardsResolvers } from './cashback/cards/resolvers';
import { cardsService } from './cashback/cards/service';
import { onboardingResolvers } from './cashback/onboarding/resolvers';
import { onboardingService } from './cashback/onboarding/service';
import { phoneWalletsResolvers } from './cashback/phone-wallets/resolvers';
import { phoneWalletsService } from './cashback/phone-wallets/service';
import { rewardsResolvers } from './cashback/rewards/resolvers';
import { rewardsService } from './cashback/rewards/service';
import { shop } from './cashback/shop';
import { analytics } from './collectors/analytics';
import { crash } from './collectors/crash';
import { fraud } from './collectors/fraud';
import { directDebitResolvers } from './direct-debit/resolvers';
import { energyResolvers } from './energy/resolvers';
import { emailService } from './emails/service';
import { feedbackResolvers } from './feedback/resolvers';
import { flags } from './flags/service';
import { identityResolvers } from './identity/resolvers';
import { identity } from './identity/service';
import { insuranceResolvers } from './insurance/resolvers';
import { insurancePages } from './insurance/service';
import { messaging } from './messaging/service';
import { bank } from './payments/bank';
import { billingPage } from './payments/billingPage';
import { cardVendor } from './payments/cardVendor/service';
import { paymentsResolvers } from './payments/resolvers';
import { phone } from './phone/service';
import { servicesResolvers } from './services/resolvers';
import { settingsResolvers } from './settings/resolvers';
import { supportResolvers } from './support/resolvers';
import { supportService } from './support/service';
import type { Resolvers, Service } from './core/service';

/** The resolvers and services of all domains. Add those of a new domain here. */
export const resolvers: readonly Resolvers[] = [
  accountResolvers,
  billsResolvers,
  cashbackResolvers,
  moneyResolvers,
  cardsResolvers,
  onboardingResolvers,
  phoneWalletsResolvers,
  rewardsResolvers,
  directDebitResolvers,
  energyResolvers,
  feedbackResolvers,
  identityResolvers,
  insuranceResolvers,
  paymentsResolvers,
  servicesResolvers,
  settingsResolvers,
  supportResolvers,
];
/**
 * The order counts where paths overlap, since the first match wins: with `/cards/:id` in an
 * earlier service, a later `/cards/new` would never be reached by the same method. The log takes
 * its service name and `read` from the first service that has the path, whatever the method, so
 * services that share a path would be logged under the earlier one. GraphQL isn't listed, because
 * the sandbox handles `/graphql` before it looks here.
 */
export const services: readonly Service[] = [
  identity,
  accountWeb,
  analytics,
  bank,
  billingPage,
  billDocuments,
  cardVendor,
  crash,
  emailService,
  flags,
  fraud,
  insurancePages,
  messaging,
  phone,
  moneyService,
  cardsService,
  onboardingService,
  phoneWalletsService,
  rewardsService,
  shop,
  supportService,
];
