/*
 * Maps the GraphQL fields for ordering a card and checking identity to functions of the sibling
 * modules, handing them the world and the customer from the context. The holder fields work
 * differently: they resolve on each holder object, and email and mobile first go through contactOf
 * to choose their source.
 */
import type { GraphQLContext, Resolvers } from '../../core/service';
import { contactData } from '../../identity/contact';
import type { Holder } from '../data';
import { contactChanges } from './contactChanges';
import { issueToken, startCheck } from './documentCheck';
import { accountHolders, postalAddress } from './household';
import { canOrderWallet, freeMonthsOf, placeOrder } from './orders';

/** The main cardholder's contact details come from the account, and not from the card. */
const contactOf = (holder: Holder, { world, customer }: GraphQLContext) =>
  holder.id === `${customer.id}-holder` ? contactData(world, customer) : holder;

export const onboardingResolvers: Resolvers = {
  Query: {
    cbcAccountInformation: (_, __, { world, customer }) => ({
      monthsExemptFromCharges: freeMonthsOf(customer),
      accountHolders: accountHolders(world, customer),
      address: postalAddress(world, customer),
    }),
    cbcCanOrderWallet: (_, __, { world, customer }) => canOrderWallet(world, customer),
    cbcGetOnfidoSDKToken: (_, __, { world, customer }) => issueToken(world, customer),
  },
  Mutation: {
    // The idempotency key is taken from the request headers and not from the arguments. It is null
    // if the header is absent.
    createServiceOrder: (_, { cardHolders }, { world, customer, request }) =>
      placeOrder(world, customer, cardHolders, request.headers.get('idempotency-key')),
    cbcCreateDocumentCheck: (_, __, { world, customer }) => startCheck(world, customer),
    ...contactChanges,
  },
  CbcHolderDetails: {
    email: (holder: Holder, _, context) => contactOf(holder, context).email,
    mobile: (holder: Holder, _, context) => contactOf(holder, context).mobile,
    // A holder without a stored choice counts as not opted in, so the field is never null.
    optedInToMarketing: ({ optedInToMarketing }: Holder) => optedInToMarketing ?? false,
  },
};
