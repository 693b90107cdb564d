/*
 * Renders the screens on which a customer confirms or refuses a card that Google Wallet has asked
 * to activate. The token goes into `useGoogleWalletActivation`, and the activation that it returns
 * drives `ActivationView`, which gets its texts, test IDs and tracking callbacks from here. Both
 * `onFinish` handlers, that of the view and that of the success screen, are
 * `sendUserToGoogleWallet`, which closes this root. The hooks are called inside the props, which
 * React permits because none of them is called conditionally.
 */
import { SuccessIllustration } from '@/design-system/illustrations';
import { ActivationView } from '../activation/ActivationView';
import { PhoneWalletOutcome } from '../activation/PhoneWalletOutcome';
import {
  useTrackCashbackGoogleWalletVerificationAlreadyAdded,
  useTrackCashbackGoogleWalletVerificationCancelled,
  useTrackCashbackGoogleWalletVerificationConfirmScreenViewed,
  useTrackCashbackGoogleWalletVerificationFailed,
  useTrackCashbackGoogleWalletVerificationSucceeded,
} from '../analytics';
import { useGoogleWalletActivation } from './useGoogleWalletActivation';
import { sendUserToGoogleWallet } from './useGoogleWalletActivity';

/**
 * The whole object goes to `ActivationView`, and `success` also goes on its own to the outcome
 * screen built below, so its shape has to suit both.
 */
export const Test = {
  loading: 'google-wallet-loading',
  confirmation: {
    screen: 'google-wallet-confirmation',
    accept: 'google-wallet-confirmation-accept',
    cancel: 'google-wallet-confirmation-cancel',
  },
  alreadyAdded: { screen: 'google-wallet-already-added', finish: 'google-wallet-already-added-finish' },
  cancelled: {
    screen: 'google-wallet-cancelled',
    contact: 'google-wallet-cancelled-contact',
    finish: 'google-wallet-cancelled-finish',
  },
  failure: { screen: 'google-wallet-failure', finish: 'google-wallet-failure-finish' },
  success: { screen: 'google-wallet-success', finish: 'google-wallet-success-finish' },
};

/**
 * Success has no entry here, since its screen is passed as a finished element with its texts
 * inline.
 */
const texts = {
  confirmation: {
    title: 'Add card to Google Pay?',
    text: 'The following card will be added to Google Pay.',
    warning: "If you haven't requested to add your card to Google Pay, tap 'Cancel' and contact us.",
    accept: 'Add card',
  },
  alreadyAdded: 'This card has already been added to Google Pay.',
  cancelled: {
    title: 'Google Pay cancelled',
    text: 'Your Cashback Card has not been added to Google Pay.',
  },
  failure: 'Please return to the Google Wallet app and try adding your card again.',
};

/**
 * Stands outside the component, so that each render passes on the same object.
 */
const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

/** Activates a card at the request of Google Wallet, and returns there. */
export const AddToGoogleWallet = ({ token }: { token: string | undefined }) => (
  <ActivationView
    activation={useGoogleWalletActivation(token)}
    texts={texts}
    testIDs={Test}
    onOpen={{
      ready: useTrackCashbackGoogleWalletVerificationConfirmScreenViewed(),
      alreadyAdded: useTrackCashbackGoogleWalletVerificationAlreadyAdded(),
      cancelled: useTrackCashbackGoogleWalletVerificationCancelled(),
      failure: useTrackCashbackGoogleWalletVerificationFailed(),
      success: useTrackCashbackGoogleWalletVerificationSucceeded(),
    }}
    onFinish={sendUserToGoogleWallet}
    success={
      <PhoneWalletOutcome
        testIDs={Test.success}
        picture={SuccessIllustration}
        sizes={SIZES}
        title="You've added your card"
        text="Please tap on the 'Finish' button below to go back to Google Wallet and complete the process."
        label="Finish"
        onFinish={sendUserToGoogleWallet}
      />
    }
  />
);
