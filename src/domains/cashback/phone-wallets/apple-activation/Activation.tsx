/*
 * Renders one view for each status of the Apple Wallet confirmation and connects its buttons. The
 * hook supplies the status, the card and the accept and cancel actions, and this component never
 * sets the status itself. Views that end the flow get a finish handler that may track the press
 * and then goes to the dashboard. Views with a tracker for opening receive it as onOpen.
 */
import { useNavigation } from '@/app/navigation';
import { PageLoader } from '@/components/loading';
import { EmptyIllustration, ErrorIllustration, PayByPhoneIllustration } from '@/design-system/illustrations';
import {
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
} from '../../analytics';
import { CashbackRoutes } from '../../routeNames';
import { CardNotAdded } from '../CardNotAdded';
import { ConfirmCard } from '../ConfirmCard';
import { Outcome } from '../Outcome';
import { Success } from './Success';
import {
  AppleWalletConfirmationStatus as Status,
  useAppleWalletConfirmation,
} from './useAppleWalletConfirmation';

/**
 * There is no entry for success, because that view is given no test IDs from here.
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

const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 155, height: 155 } };

/** Each view, and what leads on from it. */
export function Activation({ serialNumber }: { serialNumber: string }) {
  // Every hook is called here, before the first early return, since React needs the same hooks in
  // the same order on each render. A tracker for a new view has to be created here too, not inside
  // its branch.
  const { status, card, isActivating, accept, cancel } = useAppleWalletConfirmation(serialNumber);
  const { navigate } = useNavigation();
  const trackConfirmation = useTrackCashbackAppleWalletConfirmationScreenViewedOnce();
  const trackAlreadyAdded = useTrackCashbackAppleWalletConfirmationAlreadyAddedScreenViewedOnce();
  const trackCancelled = useTrackCashbackAppleWalletConfirmationCancelledScreenViewedOnce();
  const trackFailure = useTrackCashbackAppleWalletConfirmationFailedScreenViewedOnce();
  const trackSuccess = useTrackCashbackAppleWalletConfirmationSuccessScreenViewedOnce();
  const trackCall = useTrackCashbackAppleWalletConfirmationCancelledCallButtonClicked();
  const trackAlreadyAddedFinish = useTrackCashbackAppleWalletConfirmationAlreadyAddedButtonClicked();
  const trackCancelledFinish = useTrackCashbackAppleWalletConfirmationCancelledFinishButtonClicked();
  const trackFailureFinish = useTrackCashbackAppleWalletConfirmationFailedOkButtonClicked();
  const trackSuccessFinish = useTrackCashbackAppleWalletConfirmationSuccessFinishButtonClicked();
  // Builds a press handler, so finish(...) can be called while rendering without navigating. On a
  // press the tracker runs first and the navigation follows. Called without a tracker, the handler
  // only navigates.
  const finish = (track?: () => void) => () => {
    track?.();
    navigate(CashbackRoutes.Dashboard);
  };

  if (status === Status.alreadyAdded) {
    return (
      <Outcome
        testIDs={Test.alreadyAdded}
        picture={PayByPhoneIllustration}
        sizes={SIZES}
        title="Card already added"
        text="This card has already been added to Apple Wallet."
        label="Finish"
        onOpen={trackAlreadyAdded}
        onFinish={finish(trackAlreadyAddedFinish)}
      />
    );
  }
  // Contacting and finishing are tracked apart: trackCall is passed as it is and doesn't navigate,
  // while the finish handler leaves for the dashboard.
  if (status === Status.cancelled) {
    return (
      <CardNotAdded
        testIDs={Test.cancelled}
        title="Apple Wallet cancelled"
        text="Your Cashback Card has not been added to Apple Wallet."
        onOpen={trackCancelled}
        onContact={trackCall}
        onFinish={finish(trackCancelledFinish)}
      />
    );
  }
  // Nothing is tried again from here. The text sends the customer back to Apple Wallet, and the
  // button leads to the dashboard.
  if (status === Status.failure) {
    return (
      <Outcome
        testIDs={Test.failure}
        picture={ErrorIllustration}
        title="Could not add card"
        text="Please return to the Apple Wallet app and try adding your card again."
        label="OK"
        onOpen={trackFailure}
        onFinish={finish(trackFailureFinish)}
      />
    );
  }
  if (status === Status.success) {
    return <Success onOpen={trackSuccess} onFinish={finish(trackSuccessFinish)} />;
  }
  // This view is not tracked, neither when it opens nor when the button is pressed, hence the
  // missing onOpen and the empty finish().
  if (status === Status.notRequired) {
    return (
      <Outcome
        testIDs={Test.notRequired}
        picture={EmptyIllustration}
        title="There's nothing to activate"
        text="No card is waiting to be activated in Apple Wallet on this phone."
        label="Finish"
        onFinish={finish()}
      />
    );
  }
  // The confirmation remains on screen for as long as the status is ready. With isActivating true
  // it is still this view that is rendered, now with isBusy set, and not the loader below. The
  // check for the card also lets TypeScript pass it on as defined.
  if (status === Status.ready && card) {
    return (
      <ConfirmCard
        testIDs={Test.confirmation}
        title="Activate card in Apple Wallet?"
        text="The following card will be activated in Apple Wallet."
        warning="If you haven't requested to activate your card in Apple Wallet, tap 'Cancel' and contact us."
        card={card}
        acceptLabel="Activate card"
        isBusy={isActivating}
        onOpen={trackConfirmation}
        onAccept={accept}
        onCancel={cancel}
      />
    );
  }
  // Reached by any status without a branch above, and by a ready status that has no card yet.
  return <PageLoader title="Processing..." />;
}
