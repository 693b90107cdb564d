/*
 * Lists the cards of all customers for the simulated phone wallets and exchanges a one-time secret
 * for the details of its card. The secrets come from the GraphQL side through the shared data
 * module.
 */
import { json, type Service } from '../../core/service';
import type { Card } from '../data';
import { allCards, issuerTokenId, spendSecret } from './data';

const describe = (card: Card) => ({
  cardId: card.id,
  last4Digits: card.number.slice(-4),
  holderName: `${card.holderDetails.firstName} ${card.holderDetails.lastName}`,
  issuerTokenId: issuerTokenId(card),
});

/** Plays the card processor for the phone wallets that the browser simulates. */
export const phoneWalletsService: Service = {
  name: 'phone-wallets',
  routes: [
    { path: '/phone/wallet-cards', handle: ({ world }) => json(allCards(world).map(describe)) },
    {
      path: '/phone/wallet-cards',
      method: 'POST',
      handle: ({ world, body }) => {
        const { cardId, cardSecret } = JSON.parse(body);
        // Any attempt uses up the secret, even one with the wrong card id, so repeating a request
        // gives 403.
        const card = spendSecret(world, cardId, cardSecret);
        return card ? json(describe(card)) : json({ error: 'Unknown secret' }, { status: 403 });
      },
    },
  ],
};
