import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { useDebounce, useIsOpen } from '@/components/hooks';
import { isLeft, usePayButton, type PaymentCard } from '@/components/payments';
import { MoneyRoutes } from '../routeNames';
import {
  GetCbcShouldVerifyPaymentMethodDocument,
  useGetCbcScheduledTopUpsQuery,
} from './autoTopUp.generated';
import { askToSetUpAgain, autoTopUpSetup, CardCheckError, reportAutoTopUpError } from './autoTopUpSetup';
import { ErrorType, kinds, LOW_BALANCE, type Kind } from './kinds';
import { useAutoTopUpEvents } from './useAutoTopUpEvents';
import { useTopUpForm, type AutoTopUpOrder } from './useTopUpForm';

export const AutoTopUpStep = {
  READY: 'READY',
  SECURE_CHECK_REQUIRED: 'SECURE_CHECK_REQUIRED',
  THREE_D_SECURE: 'THREE_D_SECURE',
} as const;

/** Sets up an automatic top-up: the form, the bank's check of the card, and the request. */
export function useAutoTopUp(kind: Kind, walletId: string, storedCards: readonly PaymentCard[]) {
  const { navigate, popTo } = useNavigation();
  const isOpen = useIsOpen();
  const hasCheck = useBooleanFlagValue(FeatureId.CASHBACK_AUTO_TOP_UP_3DS, true);
  const [step, setStep] = useState<keyof typeof AutoTopUpStep>(AutoTopUpStep.READY);
  /** The submitted form. The top-up uses the same card that the bank has checked. */
  const [order, setOrder] = useState<AutoTopUpOrder>();
  const events = useAutoTopUpEvents(walletId, kind);
  // Compared with the list after the setup.
  useGetCbcScheduledTopUpsQuery({
    variables: { walletId },
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });

  const enter = useEffectEvent(() => void events.pageViewed());
  useEffect(() => {
    if (step === AutoTopUpStep.READY) enter();
  }, [step]);

  const showError = (type: keyof typeof ErrorType) => {
    setStep(AutoTopUpStep.READY);
    navigate(MoneyRoutes.AutoTopUpError, { type });
  };
  const showFailure = (given: AutoTopUpOrder) => {
    if (kind !== LOW_BALANCE) events.errorViewed(given.amountInPence);
    showError(ErrorType.UNKNOWN);
  };
  const showFailedCheck = (reason: unknown, given: AutoTopUpOrder) => {
    if (kind === LOW_BALANCE) events.errorViewed(given.amountInPence);
    // Without a response, the card may still be valid.
    showError(isRefused(reason) ? ErrorType.CARD_VALIDATION_FAILURE : ErrorType.UNKNOWN);
  };

  /** Closes the form, so that going back from the next screen leads to the list and not to this request. */
  const backToList = () => popTo(MoneyRoutes.AutoTopUp, { walletId });

  const { state, isRunning, unsaved, run } = useAction(autoTopUpSetup, walletId, {
    // During the bank's check, its page asks before the customer leaves.
    leaving: step === AutoTopUpStep.THREE_D_SECURE ? 'free' : 'held',
    onDone(_, setup, isEarlier) {
      // The list shows it.
      if (isEarlier) return;
      events.added(setup.order.amountInPence);
      backToList();
      navigate(MoneyRoutes.AutoTopUpAddSuccess, { walletId, type: kinds[setup.kind].label });
    },
    onRefused(error, setup, isEarlier) {
      if (isEarlier) return;
      if (!(error instanceof CardCheckError)) showFailure(setup.order);
      else if (!isLeft(error.cause)) showFailedCheck(error.cause, setup.order);
    },
    onUnknown: (_, __, isEarlier) => isEarlier || backToList(),
  });

  // After a lost answer the form begins empty: the top-up may exist, and one press would set up another.
  const isKept = unsaved?.kind === kind && state.status !== 'unknown';
  const form = useTopUpForm(kind, storedCards, isKept ? unsaved.order : undefined);

  // Tracks each press of the stepper, but not each typed digit.
  const amount = useDebounce(form.amountInPence, form.isTyped ? 300 : 0);
  const tellAmount = useEffectEvent((pence: number) => {
    if (kind !== LOW_BALANCE) events.amountChanged(pence);
  });
  useEffect(() => tellAmount(amount), [amount]);

  const begin = async (given: AutoTopUpOrder) => {
    try {
      const mustCheck = hasCheck && (await mustBeChecked(walletId, given.card.fingerprint));
      if (!isOpen.current) return;
      setOrder(given);
      if (mustCheck) setStep(AutoTopUpStep.SECURE_CHECK_REQUIRED);
      else run({ walletId, kind, order: given });
    } catch (error) {
      reportAutoTopUpError(error, walletId, kind);
      if (isOpen.current) showFailure(given);
    }
  };
  const [submit, isAsking] = usePayButton(
    autoTopUpSetup,
    walletId,
    () => form.order && begin(form.order),
    askToSetUpAgain,
  );

  return {
    step,
    setStep,
    form,
    events,
    /** The automatic top-up for which the bank checks the card. */
    setup: order && { walletId, kind, order },
    canAddCards: hasCheck,
    isSubmitting: isAsking || isRunning,
    submit() {
      events.submitted(form.amountInPence);
      void submit();
    },
    missPage(error: Error) {
      reportAutoTopUpError(error, walletId, kind);
      if (order) showFailedCheck(error, order);
    },
  };
}

/** Whether the bank has to check the card. Only an explicit `false` skips the check. */
async function mustBeChecked(walletId: string, cardFingerprint: string) {
  const { data } = await client.query({
    query: GetCbcShouldVerifyPaymentMethodDocument,
    variables: { walletId, cardFingerprint },
    fetchPolicy: 'network-only',
    context: { withCastleToken: true },
  });
  return data?.cbcShouldVerifyPaymentMethod !== false;
}
