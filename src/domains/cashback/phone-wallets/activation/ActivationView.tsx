/*
 * Maps the status of a wallet request to one view and reports when that view opens. It keeps no
 * state: accept and cancel go back to the owner of the activation, whose next status brings the
 * next view. Texts, test IDs and the success view come from the caller, so nothing here depends on
 * a particular wallet.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { PageLoader } from '@/components/loading';
import { ErrorIllustration, PayByPhoneIllustration } from '@/design-system/illustrations';
import { CardNotAdded } from './CardNotAdded';
import { ConfirmCard } from './ConfirmCard';
import { PhoneWalletOutcome } from './PhoneWalletOutcome';
import { Status, type Activation } from './useWalletRequest';

const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

type Props = {
  activation: Activation;
  texts: {
    confirmation: { title: string; text: string; warning: string; accept: string };
    alreadyAdded: string;
    cancelled: { title: string; text: string };
    failure: string;
  };
  testIDs: {
    loading?: string;
    confirmation: { screen: string; accept: string; cancel: string };
    alreadyAdded: { screen: string; finish: string };
    cancelled: { screen: string; contact: string; finish: string };
    failure: { screen: string; finish: string };
  };
  /** Called when the view for a status opens. */
  onOpen: { [status in Status]?: () => void };
  /**
   * Called before the contact address is opened from the cancelled view.
   */
  onContact?: () => void;
  onFinish: () => void;
  /** The view for a success. Each wallet has its own. */
  success: ReactNode;
  /**
   * Without it, the status notRequired renders nothing.
   */
  notRequired?: ReactNode;
};

/** Asks the customer to confirm that the card is added to the phone's wallet, and shows the result. */
export function ActivationView({
  activation,
  texts,
  testIDs,
  onOpen,
  onContact,
  onFinish,
  success,
  notRequired,
}: Props) {
  const { status, card, accept, cancel } = activation;
  // Reads the latest onOpen without being a dependency of the effect, so a caller may pass a new
  // object on each render without a view being reported again.
  const open = useEffectEvent((shown: Status) => onOpen[shown]?.());
  // Runs on mount and on each change of status. Going from ready through loading to success calls
  // the handlers of those three, as far as they exist.
  useEffect(() => open(status), [status]);

  // A request that is ready but has no card falls through to the loader, since there is nothing to
  // show for confirmation.
  if (status === Status.ready && card) {
    return (
      <ConfirmCard
        {...texts.confirmation}
        testIDs={testIDs.confirmation}
        card={card}
        onAccept={accept}
        onCancel={cancel}
      />
    );
  }
  if (status === Status.alreadyAdded) {
    return (
      <PhoneWalletOutcome
        testIDs={testIDs.alreadyAdded}
        picture={PayByPhoneIllustration}
        sizes={SIZES}
        title="Card already added"
        text={texts.alreadyAdded}
        label="Finish"
        onFinish={onFinish}
      />
    );
  }
  if (status === Status.cancelled) {
    return (
      <CardNotAdded
        {...texts.cancelled}
        testIDs={testIDs.cancelled}
        onContact={onContact}
        onFinish={onFinish}
      />
    );
  }
  if (status === Status.failure) {
    return (
      <PhoneWalletOutcome
        testIDs={testIDs.failure}
        picture={ErrorIllustration}
        title="Could not add card"
        text={texts.failure}
        label="OK"
        onFinish={onFinish}
      />
    );
  }
  if (status === Status.success) return success;
  if (status === Status.notRequired) return notRequired;
  // Covers loading, both while the request is being found and while the card is being activated.
  return <PageLoader title="Processing..." screenTestID={testIDs.loading} />;
}
