import { appleWallet, type IssuerExtension, type IssuerPassEntry } from '@/core/platform/phone-wallets';
import { getGroupTokens } from '@/core/session/tokens/identity';
import { flattenCards } from '../apple/passes';
import { withCardData } from '../cardData';
import type { PhoneWalletCard } from '../types';
import { fetchSecret, fetchWallets } from './client';
import { reportStep } from './extensionReport';

const AppleExtensionCardImg: number = require('@/assets/images/card-art.png');

/**
 * Whether a card can be added to Apple Wallet on the phone and on a paired watch. If the check fails, the card isn't
 * offered.
 */
async function getCardStatus(card: PhoneWalletCard) {
  const ask = async () => ({
    card,
    canAdd: !(await appleWallet.paymentPassSuffixExistsInAppleWallet(card.last4Digits)),
    canAddRemote: !(await appleWallet.paymentPassSuffixExistsInRemoteAppleWallet(card.last4Digits)),
  });
  return reportStep('getCardStatus', ask, { cardId: card.id }).catch(() => ({
    card,
    canAdd: false,
    canAddRemote: false,
  }));
}

const getCardTokenisationData = (card: PhoneWalletCard) =>
  reportStep(
    'getCardTokenisationData',
    () => withCardData(card, appleWallet.initializeAppleWalletOemTokenization, { fetch: fetchSecret }),
    { cardId: card.id },
  );

async function getPassEntry(card: PhoneWalletCard): Promise<IssuerPassEntry> {
  const { tokenizationReceipt, networkName, ...account } = await getCardTokenisationData(card);
  return {
    identifier: tokenizationReceipt,
    title: account.cardholderName,
    art: AppleExtensionCardImg,
    addRequestConfiguration: {
      style: 'payment',
      ...account,
      paymentNetwork: networkName,
      cardDetails: [],
      productIdentifiers: [],
      requiresFelicaSecureElement: false,
    },
  };
}

/** The cards that can be added. If one of them fails the list is empty, since a partial list would look complete. */
const getPassEntries = (isRemote: boolean) =>
  reportStep('getPassEntries', async () => {
    const statuses = await Promise.all(flattenCards(await fetchWallets()).map(getCardStatus));
    const eligible = statuses.filter(({ canAdd, canAddRemote }) => (isRemote ? canAddRemote : canAdd));
    return Promise.all(eligible.map(({ card }) => getPassEntry(card)));
  }).catch(() => []);

/** Answers Apple Wallet when it asks for the cards that it could offer. */
export const IssuerExtensionHandler: IssuerExtension = {
  async status() {
    const isLoggedIn = Boolean((await getGroupTokens())?.refreshToken);
    return {
      requiresAuthentication: isLoggedIn,
      passEntriesAvailable: isLoggedIn,
      remotePassEntriesAvailable: isLoggedIn,
    };
  },
  passEntries: () => getPassEntries(false),
  remotePassEntries: () => getPassEntries(true),
};
