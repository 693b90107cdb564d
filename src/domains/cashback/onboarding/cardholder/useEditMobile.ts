/*
 * Changes a cardholder's mobile number through two actions: one sends the number, the other
 * confirms it with a code. Their outcomes move the step held by `useContactChange`, while the
 * number to show, confirm or resend is read from the input of the first action. That action's
 * state is kept per card in the store, so a code that is still due outlasts the screen.
 */
import { useState } from 'react';
import { z } from 'zod';
import { store } from '@/core/state/store';
import { useAction } from '@/components/actions';
import { useSchemaForm } from '@/components/form';
import { isValidPhoneNumber } from '@/components/formatters/formatPhoneNumber';
import { cardholderMobileChange, mobileConfirmation } from './cardholderMobileChange';
import { useContactChange, type CardParams } from './useContactChange';

const schema = z.object({
  mobile: z
    .string()
    .trim()
    .min(1, 'You must enter your mobile number.')
    .refine(isValidPhoneNumber, 'Please enter a valid mobile number.'),
});

/** Whether a code was sent, and waits to be entered. */
function isCodeDue(cardId: string) {
  const sending = store.get(cardholderMobileChange.stateOf(cardId));
  return sending.status === 'done' && sending.result.codeSentAt !== undefined;
}

export function useEditMobile(params: CardParams) {
  // A customer who comes back while a code is due starts at 'verify' instead of at an empty form.
  const change = useContactChange(params, isCodeDue(params.cardId) ? 'verify' : 'ready');
  const { holder, setStep } = change;
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState('');
  const resetCode = (error = '') => {
    setCode('');
    setCodeError(error);
  };

  const sending = useAction(cardholderMobileChange, params.cardId, {
    onDone({ codeSentAt }) {
      resetCode();
      // Without `codeSentAt` there is no code to wait for, so 'verify' is skipped.
      setStep(codeSentAt === undefined ? 'success' : 'verify');
    },
    onFailed: () => setStep('failure'),
  });
  const form = useSchemaForm(
    schema,
    { mobile: '' },
    { action: sending, submit: (typed) => sending.run({ ...holder, ...typed }) },
  );
  const confirmation = useAction(mobileConfirmation, params.cardId, {
    onDone: () => setStep('success'),
    // The step stays the same here. Only the typed code is cleared, so that another can be entered
    // below the message.
    onFailed: (_error, _change, status) =>
      resetCode(
        status === 'refused'
          ? 'The code you entered was incorrect.'
          : "We couldn't check the code. Please try again.",
      ),
  });
  const { state } = sending;
  /** The number to which the code was sent. */
  const mobile = state.status === 'idle' ? '' : state.input.mobile;

  return {
    change,
    form,
    mobile,
    codeSentAt: state.status === 'done' ? state.result.codeSentAt : undefined,
    isBusy: sending.isRunning || confirmation.isRunning,
    code,
    codeError,
    setCode,
    verify: () => confirmation.run({ ...holder, mobile, code }),
    resend: () => sending.run({ ...holder, mobile }),
    returnToNumber: () => {
      resetCode();
      // The form is empty if the customer had left the screen before the code was sent.
      form.setValue('mobile', mobile);
      // If the finished send were kept, `isCodeDue` would still be true and the next visit would
      // open at 'verify' again.
      cardholderMobileChange.forget(params.cardId);
      setStep('ready');
    },
  };
}
