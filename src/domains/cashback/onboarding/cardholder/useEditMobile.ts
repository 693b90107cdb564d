import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useState } from 'react';
import { z } from 'zod';
import { isRefused } from '@/core/graphql/isRefused';
import { useSchemaForm } from '@/components/form';
import { removeNotNumbers } from '@/components/formatters';
import { isValidPhoneNumber } from '@/components/formatters/phone';
import { usePromiseState } from '@/components/hooks';
import { useTrackCashbackCardCardholderEditMobileSuccess } from '../analytics';
import {
  useCbcSetCardHolderMobileMutation,
  useCbcVerifyCardHolderMobileMutation,
} from './cardholder.generated';
import { useContactChange, type CardParams } from './useContactChange';
import { contextsOf } from './useViewCardholderDetails';

const schema = z.object({
  mobile: z
    .string()
    .trim()
    .min(1, 'You must enter your mobile number.')
    .refine(isValidPhoneNumber, 'Please enter a valid mobile number.'),
});

const context = { withCastleToken: true };

const OTPRequiredError = 'OTPRequiredError';

/** The API's error if the number has to be confirmed first. The API has then sent a code to it. */
const hasOTPRequiredError = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(
    ({ message, extensions }) => message.includes(OTPRequiredError) || extensions?.type === OTPRequiredError,
  );

export function useEditMobile(params: CardParams) {
  const change = useContactChange(params);
  const form = useSchemaForm(schema, { mobile: '' });
  const [code, setCode] = useState('');
  const [codeError, setCodeError] = useState('');
  const [save] = useCbcSetCardHolderMobileMutation({ context });
  const [confirm] = useCbcVerifyCardHolderMobileMutation({ context });
  const trackSuccess = useTrackCashbackCardCardholderEditMobileSuccess();
  const { mobile } = form.watch();

  const succeed = () => {
    change.showChange({ mobile: mobile.trim() });
    trackSuccess({}, contextsOf(params, false));
  };

  const [sendNumber, isSending] = usePromiseState(async () => {
    setCodeError('');
    try {
      const variables = { cardHolderId: change.getHolderId(), mobile: mobile.trim() };
      const { data } = await save({ variables });
      if (!data?.cbcSetCardHolderMobile) throw new Error('The mobile number was not changed');
      succeed();
    } catch (error) {
      if (!hasOTPRequiredError(error)) return change.fail(error);
      setCode('');
      change.setStep('verify');
    }
  });

  /** Whether the API has the new number. The response to a right code may be lost, and a code works only once. */
  const isSaved = async () => {
    const { data } = await change.response.refetch();
    return removeNotNumbers(data?.card?.holderDetails.mobile ?? '') === removeNotNumbers(mobile);
  };
  const [verify, isVerifying] = usePromiseState(async () => {
    setCodeError('');
    try {
      const variables = { cardHolderId: change.getHolderId(), mobile: mobile.trim(), code };
      const { data } = await confirm({ variables });
      if (!data?.cbcVerifyCardHolderMobile) throw new Error('The code was not accepted');
    } catch (error) {
      if (!(await isSaved().catch(() => false))) {
        setCode('');
        setCodeError(
          isRefused(error)
            ? 'The code you entered was incorrect.'
            : "We couldn't check the code. Please try again.",
        );
        return;
      }
    }
    succeed();
  });

  return {
    change,
    form,
    mobile,
    isBusy: isSending || isVerifying,
    submit: () => void form.handleSubmit(sendNumber)(),
    code,
    codeError,
    setCode,
    verify: () => void verify(),
    resend: sendNumber,
    returnToNumber: () => {
      setCode('');
      setCodeError('');
      change.setStep('ready');
    },
  };
}
