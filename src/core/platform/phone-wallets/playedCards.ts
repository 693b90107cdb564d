import { showDialog } from '../dialog';
import { phone } from '../phone-panel/phone';
import type { CardDataParameters } from './types';

export type PlayedCard = { cardId: string; last4Digits: string; holderName: string };

/**
 * Asks the sandbox, as the card processor, which card a secret belongs to. A secret works once. The error quotes the
 * secret, as real kits do.
 */
export async function openCard(card: CardDataParameters): Promise<PlayedCard> {
  const response = await fetch('/servers/phone/wallet-cards', { method: 'POST', body: JSON.stringify(card) });
  if (!response.ok) throw new Error(`The card ${card.cardId} isn't opened by the secret ${card.cardSecret}`);
  return response.json();
}

const ANSWERS = [
  { label: 'Cancel', answer: 'refused', role: 'cancel' },
  { label: 'Add card', answer: 'accepted' },
] as const;

/** Plays the wallet's pages for a new card. */
export async function askWallet(name: string, { holderName, last4Digits }: PlayedCard) {
  const { walletAnswer } = phone.state;
  if (walletAnswer === 'broken') throw new Error(`${name} is broken`);
  if (walletAnswer !== 'ask') return walletAnswer;
  const pressed = await showDialog({
    title: `Add to ${name}`,
    message: `${holderName}\n•••• ${last4Digits}\n\nThis browser plays the phone and its wallet.`,
    buttons: ANSWERS,
  });
  return ANSWERS[pressed]!.answer;
}
