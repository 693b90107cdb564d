/*
 * Shows the merchant, the amount and the three answers a customer can give to a payment. It holds
 * no state and decides nothing: each button calls a handler of the parent, which runs the check
 * and sends the decision.
 */
import { FirstMoment } from '@/components/display';
import { MessageScreen } from '@/components/message-screen';
import { Button, Typography } from '@/design-system/first';
import { SecurityIllustration } from '@/design-system/illustrations';
import type { Challenge } from './useChallenge';

/**
 * The approve id has the same text as the button id in Accepted, so only the screen ids tell the
 * two screens apart.
 */
export const ChallengeTest = {
  screen: 'TRANSACTION_CHALLENGE_SCREEN',
  approve: 'TRANSACTION_CHALLENGE_APPROVE_BUTTON',
  decline: 'TRANSACTION_CHALLENGE_DECLINE_BUTTON',
  cancel: 'TRANSACTION_CHALLENGE_CANCEL_BUTTON',
};

const SIZES = { 0: { width: 105, height: 100 }, 641: { width: 163, height: 155 } };

type Props = {
  challenge: Challenge;
  /**
   * Disables approve and decline and changes the label of approve. The button for an unknown
   * payment stays usable meanwhile.
   */
  authenticating: boolean;
  onApprove: () => void;
  onDecline: () => void;
  /** Called when the customer doesn't recognise the payment. */
  onCancel: () => void;
};

export const ChallengeView = ({ challenge, authenticating, onApprove, onDecline, onCancel }: Props) => (
  <MessageScreen
    testID={ChallengeTest.screen}
    picture={SecurityIllustration}
    sizes={SIZES}
    title={challenge.merchantName}
    text={
      <>
        <Typography variant="h1">{challenge.amount}</Typography>
        <Typography textAlign="center">This online payment needs your approval.</Typography>
      </>
    }
  >
    <Button testID={ChallengeTest.approve} disabled={authenticating} onPress={onApprove}>
      {authenticating ? 'Authenticating...' : 'Approve payment'}
    </Button>
    <Button testID={ChallengeTest.decline} mode="outlined" disabled={authenticating} onPress={onDecline}>
      Decline payment
    </Button>
    <Button testID={ChallengeTest.cancel} mode="text" size="small" onPress={onCancel}>
      I don't recognise this payment
    </Button>
    <FirstMoment />
  </MessageScreen>
);
