import { randomUUID } from 'node:crypto';
import { sharedData, type World } from '../../core/world';
import { cardAccount, type Card } from '../data';

const LIFE = 5 * 60_000;

/** One-time secrets with which a phone's wallet can add a card. */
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

/** The id of a card's token in a phone's wallet. */
export const issuerTokenId = ({ id }: Card) => `token-${id}`;

/** The cards of all customers. Each of them can be typed into a phone's wallet. */
export const allCards = (world: World) =>
  world.customers.flatMap((customer) => cardAccount(world, customer).wallets.flatMap(({ cards }) => cards));
