import { CbcScheduledTopupType } from '@/core/graphql/schema.generated';
import { useRouteParams } from '@/core/navigation';
import { LoadingOverlayBranded } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import { MoneyRoutes } from '../routeNames';
import { ThreeDSecure2 } from '../three-d-secure/ThreeDSecure2';
import { AutoTopUpForm } from './AutoTopUpForm';
import { kinds, LOW_BALANCE, type Kind } from './kinds';
import { SecurityCheck } from './SecurityCheck';
import { AutoTopUpStep, useAutoTopUp } from './useAutoTopUp';
import { useSecurityChallenge } from './useSecurityChallenge';

/** Sets up one kind of automatic top-up. */
function AutoTopUpScreen({ kind }: { kind: Kind }) {
  const { walletId } = useRouteParams(MoneyRoutes.AutoTopUpWeekly);
  const { result, cards } = usePaymentMethods();
  const topUp = useAutoTopUp(kind, walletId);
  const { step, setStep, order } = topUp;
  const backToForm = () => setStep(AutoTopUpStep.READY);
  return (
    <NavigationContainer
      title={kinds[kind].title}
      scrollable={false}
      onGoBack={step === AutoTopUpStep.SECURE_CHECK_REQUIRED ? backToForm : undefined}
    >
      {step === AutoTopUpStep.READY && (
        <ResponseHandler data={result} title="Loading your payment methods">
          <AutoTopUpForm {...topUp} kind={kind} paymentMethods={cards} />
        </ResponseHandler>
      )}
      {step === AutoTopUpStep.SECURE_CHECK_REQUIRED && (
        <SecurityCheck onContinue={() => setStep(AutoTopUpStep.THREE_D_SECURE)} />
      )}
      {step === AutoTopUpStep.THREE_D_SECURE && order && (
        <Challenge
          walletId={walletId}
          card={order.card}
          onSuccess={topUp.create}
          onError={topUp.failCheck}
          onTimeout={topUp.timeOut}
          backToForm={backToForm}
        />
      )}
    </NavigationContainer>
  );
}

const Challenge = (options: Parameters<typeof useSecurityChallenge>[0]) => (
  <ThreeDSecure2 Loader={LoadingOverlayBranded} {...useSecurityChallenge(options)} />
);

export const BelowBalanceTopUp = () => <AutoTopUpScreen kind={LOW_BALANCE} />;
export const AutoTopUpWeekly = () => <AutoTopUpScreen kind={CbcScheduledTopupType.Weekly} />;
export const AutoTopUpMonthly = () => <AutoTopUpScreen kind={CbcScheduledTopupType.Monthly} />;
