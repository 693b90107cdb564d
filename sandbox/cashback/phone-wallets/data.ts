import { randomUUID } from 'node:crypto';
import { sharedData, type World } from '../../core/world';
import { cardAccount, type Card } from '../data';

const LIFE = 5 * 60_000;

/** What opens a card to the phone's wallet, until it has been used. */
const secrets = sharedData(() => new Map<string, { card: Card; until: number }>());

export function newSecret(world: World, card: Card) {
  const secret = randomUUID();
  secrets(world).set(secret, { card, until: world.now().getTime() + LIFE });
  return secret;
}

export function spendSecret(world: World, cardId: string, secret: string): Card | undefined {
  const found = secrets(world).get(secret);
  secrets(world).delete(secret);
  return found?.card.id === cardId && found.until > world.now().getTime() ? found.card : undefined;
}

/** The name by which the card's scheme knows it in a phone's wallet. */
export const issuerTokenId = ({ id }: Card) => `token-${id}`;

/** Every card of the demo's customers, as they could type it into a wallet. */
export const allCards = (world: World) =>
  world.customers.flatMap((customer) => cardAccount(world, customer).wallets.flatMap(({ cards }) => cards));
