/*
 * Leads the customer through setting up an automatic top-up: the form, then the explanation of the
 * security check, then the bank's check of the card. `useAutoTopUp` holds the current step and the
 * entries, and it is called above all the steps, so going back to the form keeps what was entered.
 */
import { CbcScheduledTopupType } from '@/core/graphql/schema.generated';
import { useRouteParams } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { usePaymentMethods } from '../payment-card/usePaymentMethods';
import { MoneyRoutes } from '../routeNames';
import { AutoTopUpForm } from './AutoTopUpForm';
import { CardCheck } from './CardCheck';
import { kinds, LOW_BALANCE, type Kind } from './kinds';
import { SecurityCheck } from './SecurityCheck';
import { AutoTopUpStep, useAutoTopUp } from './useAutoTopUp';

/** Sets up one kind of automatic top-up. */
function AutoTopUpScreen({ kind }: { kind: Kind }) {
  // All three kinds run through this line, so each of their routes has to carry a `walletId` as
  // the weekly one does.
  const { walletId } = useRouteParams(MoneyRoutes.AutoTopUpWeekly);
  const { result, cards } = usePaymentMethods();
  const topUp = useAutoTopUp(kind, walletId, cards);
  const { step, setStep, card } = topUp;
  const { title } = kinds[kind];
  const backToForm = () => setStep(AutoTopUpStep.READY);
  // Returns early because `CardCheck` brings its own navigation container. The step alone isn't
  // enough: without a card the form is shown instead.
  if (step === AutoTopUpStep.THREE_D_SECURE && card) {
    return <CardCheck {...topUp} title={title} walletId={walletId} card={card} backToForm={backToForm} />;
  }
  // During the explanation, going back returns to the form; on the form itself the container gets
  // no handler of its own.
  const isChecking = step === AutoTopUpStep.SECURE_CHECK_REQUIRED;
  return (
    <NavigationContainer title={title} scrollable={false} onGoBack={isChecking ? backToForm : undefined}>
      {isChecking ? (
        <SecurityCheck onContinue={() => setStep(AutoTopUpStep.THREE_D_SECURE)} />
      ) : (
        <ResponseHandler data={result} title="Loading your payment methods">
          <AutoTopUpForm {...topUp} kind={kind} />
        </ResponseHandler>
      )}
    </NavigationContainer>
  );
}

export const BelowBalanceTopUp = () => <AutoTopUpScreen kind={LOW_BALANCE} />;
export const AutoTopUpWeekly = () => <AutoTopUpScreen kind={CbcScheduledTopupType.Weekly} />;
export const AutoTopUpMonthly = () => <AutoTopUpScreen kind={CbcScheduledTopupType.Monthly} />;
