/*
 * Plays Apple Wallet on top of the phone's state, where `appleWallet` holds the passes of both the
 * phone and its watch. Adding a card opens it, asks the wallet for an answer and stores a pass,
 * which may still need activation. Activation then takes two calls: one gets the data for the
 * card, the other compares it with the pass. Every change stores a new array, which is how
 * listeners notice it.
 */
import { phone } from '../phone-panel/phone';
import { askWallet, openCard } from './playedCards';
import { AppleWalletActivationState as State, type AppleWallet, type AppleWalletPass } from './types';

/**
 * A pass without `isRemote` counts as being on the phone, as do those that the app or the panel
 * adds.
 */
const passes = (isRemote: boolean) =>
  phone.state.appleWallet.filter((pass) => Boolean(pass.isRemote) === isRemote);

const holds = (isRemote: boolean, suffix: string) =>
  passes(isRemote).some(({ primaryAccountNumberSuffix }) => primaryAccountNumberSuffix === suffix);

/** A played wallet. The phone panel sets its cards and its answers. */
export const appleWallet: AppleWallet = {
  isAppleWalletLibraryAvailable: () => phone.state.os === 'ios',
  initializeProvisioning: async () => {},
  getAppleWalletPasses: async () => passes(false),
  getAppleWalletRemoteSecureElementPasses: async () => passes(true),
  paymentPassSuffixExistsInAppleWallet: async (suffix) => holds(false, suffix),
  paymentPassSuffixExistsInRemoteAppleWallet: async (suffix) => holds(true, suffix),

  async pushCardToAppleWallet(card) {
    const opened = await openCard(card);
    // Nothing is stored before the answer, so a refusal, or an error in either call, leaves the
    // wallet as it was.
    const answer = await askWallet('Apple Wallet', opened);
    if (answer === 'refused') return false;
    const pass: AppleWalletPass = {
      serialNumber: `pass-${opened.cardId}`,
      passActivationState: answer === 'unverified' ? State.REQUIRES_ACTIVATION : State.ACTIVATED,
      primaryAccountNumberSuffix: opened.last4Digits,
    };
    phone.set({ appleWallet: [...phone.state.appleWallet, pass] });
    return true;
  },

  // The last four digits serve as the activation data: '1234' activates only a pass whose suffix
  // is '1234'.
  getAppleWalletActivationData: async (card) => ({ activationData: (await openCard(card)).last4Digits }),
  async activateAppleWalletCard({ serialNumber, primaryAccountNumberSuffix }, { activationData }) {
    if (phone.state.walletAnswer === 'refused' || activationData !== primaryAccountNumberSuffix) return false;
    // Replaces the pass with a changed copy and keeps the others as they are.
    phone.set({
      appleWallet: phone.state.appleWallet.map((pass) =>
        pass.serialNumber === serialNumber ? { ...pass, passActivationState: State.ACTIVATED } : pass,
      ),
    });
    return true;
  },

  async initializeAppleWalletOemTokenization(card) {
    const { cardId, last4Digits, holderName } = await openCard(card);
    return {
      tokenizationReceipt: `receipt-${cardId}`,
      cardholderName: holderName,
      primaryAccountSuffix: last4Digits,
      primaryAccountIdentifier: '',
      networkName: 'MasterCard',
    };
  },

  // iOS starts the wallet extension. Browsers have none.
  answerIssuerExtension: () => {},
  authoriseIssuerExtension: () => {},

  listenForAppleWalletChanges(onChange) {
    // `watch` calls back on each change of the phone, such as a vibration, so the array's identity
    // tells whether the wallet changed. A reset counts too, as it brings a new empty array.
    let known = phone.state.appleWallet;
    return phone.watch(() => {
      if (phone.state.appleWallet === known) return;
      // Updated before `onChange`, so a change to the phone made in there doesn't report the same
      // wallet again.
      known = phone.state.appleWallet;
      onChange();
    });
  },
};
