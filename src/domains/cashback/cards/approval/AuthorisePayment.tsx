import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useLeadOn } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { usePageTimeout } from '../../shared/countdown';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { ChallengeView } from './ChallengeView';
import { NotRequired } from './NotRequired';
import { PasswordCheck } from './PasswordCheck';
import { secondsUntil, useChallenge } from './useChallenge';
import { useDecision } from './useDecision';

/** Asks the customer to approve or decline an online payment with their card. */
export function AuthorisePayment() {
  const { challengeToken, walletId } = useRouteParams(CardsRoutes.AuthorisePayment);
  const { response, challenge, isSettled } = useChallenge(challengeToken, walletId);
  const { pop, popTo } = useNavigation();
  const isInFront = useRoute().name === CardsRoutes.AuthorisePaymentInFront;
  const goBack = () => (isInFront ? pop() : popTo(WalletRoutes.WalletDetails, { walletId }));
  const leadOn = useLeadOn();
  return (
    <NavigationContainer title="Authorise payment" scrollable={false}>
      {isSettled ? (
        <NotRequired onGoBack={goBack} />
      ) : (
        <ResponseHandler data={response} title="Loading your transaction...">
          {challenge && (
            <OpenChallenge
              key={challenge.token}
              challenge={challenge}
              refetch={response.refetch}
              walletId={walletId}
              leadOn={leadOn}
              isInFront={isInFront}
              onGoBack={goBack}
            />
          )}
        </ResponseHandler>
      )}
    </NavigationContainer>
  );
}

type Props = Parameters<typeof useDecision>[0] & { onGoBack: () => void };

function OpenChallenge({ onGoBack, ...props }: Props) {
  const { challenge } = props;
  const [seconds] = useState(() => (challenge.expiresAt ? secondsUntil(challenge.expiresAt) : Infinity));
  const [isOver, setOver] = useState(seconds < 0);
  usePageTimeout(Math.max(0, seconds), () => setOver(true));
  const decision = useDecision(props);

  // While a decision is being sent, the supplier determines whether it came in time.
  if (isOver && !decision.authenticating) return <NotRequired onGoBack={onGoBack} />;
  if (decision.passwordFor) {
    return (
      <PasswordCheck
        action={decision.passwordFor}
        onPassed={(action) => void decision.decide(action)}
        onCancel={decision.cancelPassword}
      />
    );
  }
  return (
    <ChallengeView
      challenge={challenge}
      authenticating={decision.authenticating}
      onApprove={decision.approve}
      onDecline={decision.decline}
      onCancel={decision.getHelp}
    />
  );
}
