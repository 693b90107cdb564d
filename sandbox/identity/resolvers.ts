/*
 * Gives the logged-in customer's contact details to the app, and null for any other account id.
 */
import type { Resolvers } from '../core/service';
import { contactData } from './contact';

/**
 * Stars each digit that has at least three more after it. Without its spaces, '07700 900123' has
 * 11 digits and becomes '********123'.
 */
const masked = (mobile: string) => mobile.replaceAll(' ', '').replaceAll(/\d(?=\d{3})/g, '*');

export const identityResolvers: Resolvers = {
  Query: { accountPlatform: () => ({}) },
  AccountPlatform: {
    obfuscatedCustomerAccount: (_, { accountId }, { customer, world }) =>
      accountId === customer.id
        ? { correspondenceDetails: { mobile: masked(contactData(world, customer).mobile) || null } }
        : null,
    customerAccount(_, { id }, { customer, world }) {
      if (id !== customer.id) return null;
      // Missing details are empty strings in the store, and the API answers null for them.
      const { address, landline } = contactData(world, customer);
      return { correspondenceDetails: { displayAddress: address || null, landline: landline || null } };
    },
  },
};
