import { screen } from '@testing-library/react';
import type { Card } from '../../sandbox/payments/data';
import { webPage } from './webPage';

/** Plays the card vendor's page. The customer has entered a card, for which the vendor sends a token. */
export async function enterCard({ id: token, fingerprint, scheme, lastFourDigits, month, year }: Card) {
  const frame = await screen.findByTestId<HTMLIFrameElement>('card-page');
  const [, key] = /PAGE_KEY = "([^"]+)"/.exec(frame.srcdoc) ?? [];
  const card_type = scheme === 'VISA' ? 'visa' : 'master';
  const spreedlyResponse = { fingerprint, card_type, last_four_digits: lastFourDigits, month, year };
  const data = JSON.stringify({ key, type: 'token-created', data: { token, spreedlyResponse } });
  await webPage(frame).tell('message', { data });
}
