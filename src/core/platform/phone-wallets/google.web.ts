/*
 * Plays Google Wallet on top of the phone's state, where `googleWallet` maps card ids to token
 * states. A card becomes active when it is added with full acceptance, when its token is
 * tokenized, or when its activation code comes back.
 */
import { phone } from '../phone-panel/phone';
import { askWallet, openCard } from './playedCards';
import type { GoogleWallet, GoogleWalletToken } from './types';

/**
 * Carries the card's id along, as `tokenizeCardForGoogleWallet` gets only the token and must find
 * the card again.
 */
type PlayedToken = GoogleWalletToken & { cardId: string };

/**
 * Copies the map and sets one entry, so adding a card twice overwrites its state.
 */
const keep = (cardId: string, tokenState: GoogleWalletToken['tokenState']) =>
  phone.set({ googleWallet: { ...phone.state.googleWallet, [cardId]: tokenState } });

/** A played wallet. The phone panel sets its cards and its answers. */
export const googleWallet: GoogleWallet = {
  isGoogleWalletInstalled: async () => phone.state.os === 'android' && !phone.state.isGoogleWalletMissing,
  initializeProvisioning: async () => {},

  async checkGoogleWalletForCardToken(card) {
    const { cardId } = await openCard(card);
    const tokenState = phone.state.googleWallet[cardId];
    // Gives undefined for a card that isn't in the wallet.
    return tokenState && ({ tokenState, cardId } as PlayedToken);
  },

  async tokenizeCardForGoogleWallet(token) {
    keep((token as PlayedToken).cardId, 'TOKEN_STATE_ACTIVE');
  },

  async pushCardToGoogleWallet(card) {
    const opened = await openCard(card);
    const answer = await askWallet('Google Wallet', opened);
    if (answer === 'refused') return false;
    keep(
      opened.cardId,
      answer === 'unverified' ? 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION' : 'TOKEN_STATE_ACTIVE',
    );
    return true;
  },

  // The code holds the card's id in plain text: 'activates 42' is cut back to '42' in
  // `activateGoogleWalletCard`, so both must use the same prefix.
  getGoogleWalletActivationCode: async (card) => `activates ${(await openCard(card)).cardId}`,
  getGoogleWalletLaunch: async () => phone.state.googleWalletLaunch ?? {},
  activateGoogleWalletCard: async (code) => keep(code.replace('activates ', ''), 'TOKEN_STATE_ACTIVE'),
  // Closes the app's second root and brings the wallet to the front.
  sendUserToGoogleWallet: async () => phone.set({ googleWalletLaunch: undefined, isAway: true }),
};
