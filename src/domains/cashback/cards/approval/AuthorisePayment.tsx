/*
 * Loads a payment challenge and takes the customer's decision on it. A settled payment shows
 * NotRequired, and an open one shows OpenChallenge, which checks the customer before it calls
 * decide. That check may need a password, and then the password form replaces the challenge until
 * it ends.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { PasswordVerification } from '@/auth/password/PasswordVerification';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { usePageTimeout } from '../../shared/countdown';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { ChallengeView } from './ChallengeView';
import { NotRequired } from './NotRequired';
import type { Choice } from './paymentDecision';
import { secondsUntil, useChallenge, type Challenge } from './useChallenge';
import { useCustomerCheck } from './useCustomerCheck';
import { usePaymentDecision } from './usePaymentDecision';

/** The customer has just decided, but the payment may have been settled before. */
const SETTLED =
  'This payment is settled and needs nothing more from you. Your transactions show whether it was made.';

/** Asks the customer to approve or decline an online payment with their card. */
export function AuthorisePayment() {
  const { challengeToken, walletId } = useRouteParams(CardsRoutes.AuthorisePayment);
  // This isSettled belongs to the loaded challenge, and decision.isSettled to the customer's own
  // attempt. Only the second brings the SETTLED text.
  const { response, challenge, isSettled } = useChallenge(challengeToken, walletId);
  const { navigate, goBack, popTo } = useNavigation();
  // This component serves two routes. In front, it returns to the screen beneath it, and otherwise
  // it goes to the details of the wallet.
  const isInFront = useRoute().name === CardsRoutes.AuthorisePaymentInFront;
  const leave = () => (isInFront ? goBack() : popTo(WalletRoutes.WalletDetails, { walletId }));
  const decision = usePaymentDecision(challengeToken, walletId, isInFront);
  return (
    <NavigationContainer title="Authorise payment" scrollable={false}>
      {isSettled || decision.isSettled ? (
        <NotRequired text={decision.isSettled ? SETTLED : undefined} onGoBack={leave} />
      ) : (
        <ResponseHandler data={response} title="Loading your transaction...">
          {challenge && (
            <OpenChallenge
              key={challenge.token}
              challenge={challenge}
              isDeciding={decision.isDeciding}
              onDecide={(choice) => decision.decide(choice, challenge)}
              onCancel={() => {
                // The help screen gets only the two fields picked here, not the whole challenge.
                const { merchantName, amount } = challenge;
                navigate(CardsRoutes.AuthorisePaymentHelp, {
                  challenge: { merchantName, amount },
                  walletId,
                });
              }}
              onGoBack={leave}
            />
          )}
        </ResponseHandler>
      )}
    </NavigationContainer>
  );
}

type Props = {
  challenge: Challenge;
  isDeciding: boolean;
  onDecide: (choice: Choice) => void;
  onCancel: () => void;
  onGoBack: () => void;
};

function OpenChallenge({ challenge, isDeciding, onDecide, onCancel, onGoBack }: Props) {
  // Worked out once per mount. The challenge's token is the key of this component, so another
  // challenge starts with its own time. Without an expiry the time is Infinity, which is never
  // below zero.
  const [seconds] = useState(() => (challenge.expiresAt ? secondsUntil(challenge.expiresAt) : Infinity));
  // A challenge that expired 5 seconds ago gives -5 and is over from the first render, without
  // waiting for the timer.
  const [isOver, setOver] = useState(seconds < 0);
  // The timer gets 0 instead of a negative time.
  usePageTimeout(Math.max(0, seconds), () => setOver(true));
  const { ask, isAsking, passwordFor, endPassword } = useCustomerCheck(challenge, onDecide);
  // Also blocks approve and decline, so a second decision can't start during the first. If the
  // time runs out meanwhile, NotRequired appears only when this turns false and the screen is
  // still open.
  const isBusy = isAsking || isDeciding;

  // While a decision is being sent, the supplier determines whether it came in time.
  if (isOver && !isBusy) return <NotRequired onGoBack={onGoBack} />;
  if (passwordFor) {
    return (
      <PasswordVerification
        hasPrompt={false}
        message={`To ${passwordFor === 'accept' ? 'approve' : 'decline'} this payment, please enter your QV password.`}
        onSuccess={() => {
          // passwordFor is fixed for this render, so closing the form first doesn't lose the
          // choice that is then sent.
          endPassword();
          onDecide(passwordFor);
        }}
        onCancel={endPassword}
        onFailed={endPassword}
      />
    );
  }
  return (
    <ChallengeView
      challenge={challenge}
      authenticating={isBusy}
      onApprove={() => ask('accept')}
      onDecline={() => ask('decline')}
      onCancel={onCancel}
    />
  );
}
