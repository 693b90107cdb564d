import { useEffect, useEffectEvent, useState } from 'react';
import { captureException } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import { GlobalModalRoutes, useNavigation } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { InfoAlert } from '@/components/dialogs';
import { useDebounce } from '@/components/hooks';
import { useHeldRequest } from '@/components/payments';
import { MoneyRoutes } from '../routeNames';
import { PaymentError } from '../three-d-secure/PaymentError';
import { GetCbcShouldVerifyPaymentMethodDocument } from './autoTopUp.generated';
import { createAutoTopUp } from './createAutoTopUp';
import { ErrorType, kinds, LOW_BALANCE, type Kind } from './kinds';
import { useAutoTopUpEvents } from './useAutoTopUpEvents';
import { useTopUpForm, type AutoTopUpOrder } from './useTopUpForm';

export const AutoTopUpStep = {
  READY: 'READY',
  SECURE_CHECK_REQUIRED: 'SECURE_CHECK_REQUIRED',
  THREE_D_SECURE: 'THREE_D_SECURE',
} as const;

export const sayUnconfirmedTopUp = () =>
  InfoAlert(
    'Auto top up not confirmed',
    "We don't know yet whether your auto top up was saved. Please open your auto top ups again in a moment to check, before you set up another one.",
  );

/** Sets up an automatic top-up: the form, the bank's check of the card, and the request. */
export function useAutoTopUp(kind: Kind, walletId: string) {
  const { navigate, popTo } = useNavigation();
  const { isConnected } = useConnection();
  const hasCheck = useBooleanFlagValue(FeatureId.CASHBACK_AUTO_TOP_UP_3DS, true);
  const [step, setStep] = useState<keyof typeof AutoTopUpStep>(AutoTopUpStep.READY);
  /** The submitted form. The top-up uses the same card that the bank has checked. */
  const [order, setOrder] = useState<AutoTopUpOrder>();
  const form = useTopUpForm(kind);
  const events = useAutoTopUpEvents(walletId, kind);

  const enter = useEffectEvent(() => void events.pageViewed());
  useEffect(() => {
    if (step === AutoTopUpStep.READY) enter();
  }, [step]);

  // Tracks each press of the stepper, but not each typed digit.
  const amount = useDebounce(form.amountInPence, form.isTyped ? 300 : 0);
  const tellAmount = useEffectEvent((pence: number) => {
    if (kind !== LOW_BALANCE) events.amountChanged(pence);
  });
  useEffect(() => tellAmount(amount), [amount]);

  const report = (error: unknown) =>
    captureException(error, {
      tags: { namespace: 'cashback' },
      contexts: { extra: { walletId, autoTopUpType: kind === LOW_BALANCE ? 'BELOW BALANCE' : kind } },
    });

  const showError = (type: keyof typeof ErrorType) => {
    setStep(AutoTopUpStep.READY);
    navigate(MoneyRoutes.AutoTopUpError, { type });
  };

  /** Closes the form, so that going back from the next screen leads to the list and not to this request. */
  const backToList = () => popTo(MoneyRoutes.AutoTopUp, { walletId });

  /** Tracks a failed request. Returns the navigation that follows. */
  const fail = (given: AutoTopUpOrder) => {
    if (kind !== LOW_BALANCE) events.errorViewed(given.amountInPence);
    return () => showError(ErrorType.UNKNOWN);
  };

  /** Creates the top-up. Resolves to the navigation that follows. */
  const create = async (given: AutoTopUpOrder, token: string) => {
    try {
      await createAutoTopUp(walletId, kind, given, token);
    } catch (error) {
      report(error);
      if (isRefused(error)) return fail(given);
      return () => {
        backToList();
        void sayUnconfirmedTopUp();
      };
    }
    events.added(given.amountInPence);
    return () => {
      backToList();
      navigate(MoneyRoutes.AutoTopUpAddSuccess, { walletId, type: kinds[kind].label });
    };
  };

  const [send, isSubmitting] = useHeldRequest(async () => {
    const given = form.order;
    if (!given) return undefined;
    setOrder(given);
    try {
      if (hasCheck && (await mustBeChecked(walletId, given.card.fingerprint))) {
        return () => setStep(AutoTopUpStep.SECURE_CHECK_REQUIRED);
      }
    } catch (error) {
      report(error);
      return fail(given);
    }
    return create(given, given.card.id);
  });

  return {
    step,
    setStep,
    form,
    events,
    order,
    canAddCards: hasCheck,
    isSubmitting,
    submit() {
      events.submitted(form.amountInPence);
      if (isConnected === false) navigate(GlobalModalRoutes.NoInternetConnectionScreen);
      else void send();
    },
    /** Creates the top-up after the check, with the card's token. */
    create: (token: string) => create(order!, token),
    failCheck(error: unknown) {
      report(error);
      if (kind === LOW_BALANCE) events.errorViewed(order!.amountInPence);
      // Without a response, the card may still be valid.
      const isCardRefused = isRefused(error) || error instanceof PaymentError;
      showError(isCardRefused ? ErrorType.CARD_VALIDATION_FAILURE : ErrorType.UNKNOWN);
    },
    timeOut() {
      report(new Error('Cashback top-up 3DS challenge timeout'));
      showError(ErrorType.UNKNOWN);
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
