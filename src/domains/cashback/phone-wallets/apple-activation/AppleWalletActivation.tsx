/*
 * Connects the Apple Wallet request to the shared ActivationView by supplying its texts, test IDs,
 * tracking and the views for success and notRequired. The status lives in the activation from
 * useAppleWalletConfirmation. ActivationView picks the view from it and reports each opening
 * through onOpen, while the finish buttons of all views share one handler that looks up its
 * tracker by the same status.
 */
import { useNavigation } from '@/core/navigation';
import { EmptyIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../../wallet/routeNames';
import { ActivationView } from '../activation/ActivationView';
import { PhoneWalletOutcome } from '../activation/PhoneWalletOutcome';
import type { Status } from '../activation/useWalletRequest';
import {
  useTrackCashbackAppleWalletConfirmationAddCardButtonClicked,
  useTrackCashbackAppleWalletConfirmationAlreadyAddedButtonClicked,
  useTrackCashbackAppleWalletConfirmationAlreadyAddedScreenViewedOnce,
  useTrackCashbackAppleWalletConfirmationCancelledCallButtonClicked,
  useTrackCashbackAppleWalletConfirmationCancelledFinishButtonClicked,
  useTrackCashbackAppleWalletConfirmationCancelledScreenViewedOnce,
  useTrackCashbackAppleWalletConfirmationFailedOkButtonClicked,
  useTrackCashbackAppleWalletConfirmationFailedScreenViewedOnce,
  useTrackCashbackAppleWalletConfirmationScreenViewedOnce,
  useTrackCashbackAppleWalletConfirmationSuccessFinishButtonClicked,
  useTrackCashbackAppleWalletConfirmationSuccessScreenViewedOnce,
} from '../analytics';
import { AppleWalletSuccess } from './AppleWalletSuccess';
import { useAppleWalletConfirmation } from './useAppleWalletConfirmation';

/**
 * Has no loading ID, so the loader gets none, and no success entry, because AppleWalletSuccess
 * brings its own IDs.
 */
export const Test = {
  confirmation: {
    screen: 'confirmation-screen',
    accept: 'confirmation-accept',
    cancel: 'confirmation-cancel',
  },
  alreadyAdded: { screen: 'already-added-screen', finish: 'already-added-finish' },
  cancelled: { screen: 'cancelled-screen', contact: 'cancelled-contact', finish: 'cancelled-finish' },
  failure: { screen: 'failure-screen', finish: 'failure-finish' },
  notRequired: { screen: 'not-required-screen', finish: 'not-required-finish' },
};

/**
 * The titles for alreadyAdded and failure are set in ActivationView, so these two need only a
 * text.
 */
const texts = {
  confirmation: {
    title: 'Activate card in Apple Wallet?',
    text: 'The following card will be activated in Apple Wallet.',
    warning: "If you haven't requested to activate your card in Apple Wallet, tap 'Cancel' and contact us.",
    accept: 'Activate card',
  },
  alreadyAdded: 'This card has already been added to Apple Wallet.',
  cancelled: {
    title: 'Apple Wallet cancelled',
    text: 'Your Cashback Card has not been added to Apple Wallet.',
  },
  failure: 'Please return to the Apple Wallet app and try adding your card again.',
};

/** Activates a card at the request of Apple Wallet, after the customer has confirmed it. */
export function AppleWalletActivation({ serialNumber }: { serialNumber: string }) {
  // The request is searched for once per mount. AddToAppleWallet therefore changes the key of this
  // component to start over for a new request.
  const activation = useAppleWalletConfirmation(serialNumber);
  const { navigate } = useNavigation();
  const trackActivated = useTrackCashbackAppleWalletConfirmationAddCardButtonClicked();
  const trackSuccess = useTrackCashbackAppleWalletConfirmationSuccessScreenViewedOnce();
  // The hooks stand directly in the object, so they run unconditionally and in the same order on
  // each render. Don't move one behind a condition. The keys are status values, which is what lets
  // finish find the right tracker.
  const trackFinish: { [status in Status]?: () => void } = {
    alreadyAdded: useTrackCashbackAppleWalletConfirmationAlreadyAddedButtonClicked(),
    cancelled: useTrackCashbackAppleWalletConfirmationCancelledFinishButtonClicked(),
    failure: useTrackCashbackAppleWalletConfirmationFailedOkButtonClicked(),
    success: useTrackCashbackAppleWalletConfirmationSuccessFinishButtonClicked(),
  };
  // One handler serves every closing view, because it reads the status at render. With 'failure'
  // it tracks the press on OK and then navigates. With 'notRequired' there is no tracker, so it
  // only navigates.
  const finish = () => {
    trackFinish[activation.status]?.();
    navigate(WalletRoutes.Dashboard);
  };
  return (
    <ActivationView
      activation={activation}
      texts={texts}
      testIDs={Test}
      onOpen={{
        ready: useTrackCashbackAppleWalletConfirmationScreenViewedOnce(),
        alreadyAdded: useTrackCashbackAppleWalletConfirmationAlreadyAddedScreenViewedOnce(),
        cancelled: useTrackCashbackAppleWalletConfirmationCancelledScreenViewedOnce(),
        failure: useTrackCashbackAppleWalletConfirmationFailedScreenViewedOnce(),
        // Sends two events when the status becomes success. After ready, loading, success both are
        // sent, the press before the screen view. After ready, loading, failure neither is, and
        // only the failure view is tracked.
        success: () => {
          // The press on "Activate card" is tracked only when the activation has worked.
          trackActivated();
          trackSuccess();
        },
      }}
      onContact={useTrackCashbackAppleWalletConfirmationCancelledCallButtonClicked()}
      onFinish={finish}
      success={<AppleWalletSuccess onFinish={finish} />}
      notRequired={
        <PhoneWalletOutcome
          testIDs={Test.notRequired}
          picture={EmptyIllustration}
          title="There's nothing to activate"
          text="No card is waiting to be activated in Apple Wallet on this phone."
          label="Finish"
          onFinish={finish}
        />
      }
    />
  );
}
