import { useEffect, useEffectEvent, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { statusOf } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { useDebounce, useIsOpen, usePromiseState } from '@/components/hooks';
import type { PaymentCard } from '@/components/payments';
import { MoneyRoutes } from '../routeNames';
import {
  GetCbcShouldVerifyPaymentMethodDocument,
  useGetCbcScheduledTopUpsQuery,
} from './autoTopUp.generated';
import { autoTopUpSetup, reportAutoTopUpError, topUpsOf } from './autoTopUpSetup';
import { sayNotSetUp } from './cardVerification';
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
  const { data: list } = useGetCbcScheduledTopUpsQuery({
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
  /** Closes the form, so that going back from the next screen leads to the list and not to this request. */
  const backToList = () => popTo(MoneyRoutes.AutoTopUp, { walletId });

  const { state, isRunning, unsaved, run } = useAction(autoTopUpSetup, walletId, {
    leaving: 'held',
    onEnd({ status, input }) {
      switch (status) {
        case 'done':
          events.added(input.order.amountInPence);
          backToList();
          return navigate(MoneyRoutes.AutoTopUpAddSuccess, { walletId, type: kinds[input.kind].label });
        case 'refused':
          return showFailure(input.order);
        case 'unconfirmed':
          return backToList();
        case 'unsent':
          return setStep(AutoTopUpStep.READY);
        default:
          return status satisfies never;
      }
    },
  });
  const save = (given: AutoTopUpOrder) =>
    run({
      walletId,
      kind,
      order: given,
      // After a lost answer, the list may have the new top-up already.
      listed: unsaved?.listed ?? (list && topUpsOf(list).map(({ id }) => id)),
    });

  // After a lost answer the form begins empty: the top-up may exist, and one press would set up another.
  const isKept = unsaved?.kind === kind && state.status !== 'unconfirmed';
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
      if (!isOpen.current) return sayNotSetUp();
      setOrder(given);
      if (mustCheck) setStep(AutoTopUpStep.SECURE_CHECK_REQUIRED);
      else save(given);
    } catch (error) {
      reportAutoTopUpError(error, walletId, kind);
      if (isOpen.current) showFailure(given);
      else sayNotSetUp();
    }
  };
  const [submit, isAsking] = usePromiseState(async () => form.order && begin(form.order));

  return {
    step,
    setStep,
    form,
    events,
    /** The card that the bank checks. */
    card: order?.card,
    canAddCards: hasCheck,
    isSubmitting: isAsking || isRunning,
    submit() {
      events.submitted(form.amountInPence);
      void submit();
    },
    /** Saves the top-up with the token of the card that the bank has checked. */
    onChecked: (id: string) => order && save({ ...order, card: { ...order.card, id } }),
    onCheckFailed(error: unknown) {
      reportAutoTopUpError(error, walletId, kind);
      if (order && kind === LOW_BALANCE) events.errorViewed(order.amountInPence);
      // Without a response, the card may still be valid.
      showError(statusOf(error) === 'refused' ? ErrorType.CARD_VALIDATION_FAILURE : ErrorType.UNKNOWN);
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
