import { useState } from 'react';
import { BubbleKit } from '@/components/bubble-kit';
import { ErrorResponse, LoadingResponse, OTPResponse } from '@/components/response-handler';
import { useCardAlerts } from './useCardAlerts';

const texts = {
  title: 'Push notifications',
  subtitle:
    'Receive alerts for all cashback card transactions, including prompts to approve online purchases',
};

/** Switches the cashback card's alerts. The account stores the choice, and the phone has to allow notifications. */
export function CashbackCard({ isAllowed }: { isAllowed: boolean }) {
  const { preference, isOn, change } = useCardAlerts();
  // The query may need a one-time code. Customers are asked for it only if they want to change this setting.
  const [isWanted, setWanted] = useState(false);

  const askAgain = () => {
    setWanted(true);
    return preference.refetch();
  };
  const alerts = (
    <ErrorResponse data={{ ...preference, refetch: askAgain }} errorComponent={Unknown}>
      <BubbleKit.Row.Toggle {...texts} checked={isOn} disabled={!isAllowed} onPress={change} />
    </ErrorResponse>
  );
  return (
    <LoadingResponse data={preference} loadingComponent={Waiting}>
      {isWanted ? (
        <OTPResponse data={preference} awaitingAuthComponent={Refused}>
          {alerts}
        </OTPResponse>
      ) : (
        alerts
      )}
    </LoadingResponse>
  );
}

const Unknown = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <BubbleKit.Row.Navigate
    title={texts.title}
    subtitle="We couldn't check whether your card alerts are on. Try again"
    onPress={onTryAgain}
  />
);

const Refused = ({ onRetry }: { onRetry: () => void }) => <Unknown onTryAgain={onRetry} />;

const Waiting = () => <BubbleKit.Row.Toggle {...texts} isLoading />;
