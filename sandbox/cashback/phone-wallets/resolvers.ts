/*
 * Finds a card by its token in a phone's wallet, and issues the one-time secret for adding a card.
 */
import type { Resolvers } from '../../core/service';
import { cardAccount, findCard } from '../data';
import { issuerTokenId as tokenOf, newSecret } from './data';

export const phoneWalletsResolvers: Resolvers = {
  Query: {
    // Tokens are not stored: each card's token is derived from its id and compared.
    cbcCardByIssuerTokenId: (_, { issuerTokenId }, { world, customer }) =>
      cardAccount(world, customer)
        .wallets.flatMap(({ cards }) => cards)
        .find((card) => tokenOf(card) === issuerTokenId),
  },
  Mutation: {
    cbcGenerateTimeBasedSecret: (_, { cardId }, { world, customer }) => {
      const card = findCard(world, customer, cardId);
      return card && newSecret(world, card);
    },
  },
};
