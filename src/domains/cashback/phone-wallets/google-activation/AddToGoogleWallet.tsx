import { PageLoader } from '@/components/loading';
import {
  ErrorIllustration,
  PayByPhoneIllustration,
  SuccessIllustration,
} from '@/design-system/illustrations';
import {
  useTrackCashbackGoogleWalletVerificationAlreadyAdded,
  useTrackCashbackGoogleWalletVerificationCancelled,
  useTrackCashbackGoogleWalletVerificationConfirmScreenViewed,
  useTrackCashbackGoogleWalletVerificationFailed,
  useTrackCashbackGoogleWalletVerificationSucceeded,
} from '../../analytics';
import { CardNotAdded } from '../CardNotAdded';
import { ConfirmCard } from '../ConfirmCard';
import { Outcome } from '../Outcome';
import { sendUserToGoogleWallet } from './useGoogleWalletActivity';
import { Status, useGoogleWalletActivation } from './useGoogleWalletActivation';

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

const square = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

/** The way from Google Wallet's request to the activated card and back there. */
export function AddToGoogleWallet({ token }: { token: string | undefined }) {
  const { status, card, accept, cancel } = useGoogleWalletActivation(token);
  const trackConfirmation = useTrackCashbackGoogleWalletVerificationConfirmScreenViewed();
  const trackAlreadyAdded = useTrackCashbackGoogleWalletVerificationAlreadyAdded();
  const trackCancelled = useTrackCashbackGoogleWalletVerificationCancelled();
  const trackFailure = useTrackCashbackGoogleWalletVerificationFailed();
  const trackSuccess = useTrackCashbackGoogleWalletVerificationSucceeded();

  if (status === Status.alreadyAdded) {
    return (
      <Outcome
        testIDs={Test.alreadyAdded}
        picture={PayByPhoneIllustration}
        sizes={square}
        title="Card already added"
        text="This card has already been added to Google Pay."
        label="Finish"
        onOpen={trackAlreadyAdded}
        onFinish={sendUserToGoogleWallet}
      />
    );
  }
  if (status === Status.cancelled) {
    return (
      <CardNotAdded
        testIDs={Test.cancelled}
        title="Google Pay cancelled"
        text="Your Cashback Card has not been added to Google Pay."
        onOpen={trackCancelled}
        onFinish={sendUserToGoogleWallet}
      />
    );
  }
  if (status === Status.success) {
    return (
      <Outcome
        testIDs={Test.success}
        picture={SuccessIllustration}
        sizes={square}
        title="You've added your card"
        text="Please tap on the 'Finish' button below to go back to Google Wallet and complete the process."
        label="Finish"
        onOpen={trackSuccess}
        onFinish={sendUserToGoogleWallet}
      />
    );
  }
  if (status === Status.failure) {
    return (
      <Outcome
        testIDs={Test.failure}
        picture={ErrorIllustration}
        title="Could not add card"
        text="Please return to the Google Wallet app and try adding your card again."
        label="OK"
        onOpen={trackFailure}
        onFinish={sendUserToGoogleWallet}
      />
    );
  }
  if (status === Status.ready && card) {
    return (
      <ConfirmCard
        testIDs={Test.confirmation}
        title="Add card to Google Pay?"
        text="The following card will be added to Google Pay."
        warning="If you haven't requested to add your card to Google Pay, tap 'Cancel' and contact us."
        card={card}
        acceptLabel="Add card"
        onOpen={trackConfirmation}
        onAccept={() => accept(card)}
        onCancel={cancel}
      />
    );
  }
  return <PageLoader title="Processing..." screenTestID={Test.loading} />;
}
