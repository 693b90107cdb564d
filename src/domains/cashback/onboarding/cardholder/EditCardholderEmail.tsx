/*
 * Lets a customer change the email address of the cardholder named in the route. `useEditEmail`
 * connects the form to the `cardholderEmailChange` action, and the action's result sets the step
 * from which `ContactChangeFrame` chooses the form, the failure or the success message.
 */
import { z } from 'zod';
import { useRouteParams } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { TextField, useSchemaForm } from '@/components/form';
import { emailValidation } from '@/components/validation';
import { Button, IconButton } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { OnboardingRoutes } from '../routeNames';
import { ContactChangeFrame } from './ContactChangeFrame';
import { cardholderEmailChange } from './cardholderEmailChange';
import { FormPage } from './FormPage';
import { useContactChange, type CardParams } from './useContactChange';

/**
 * Trims first, so that an entry of spaces alone counts as empty and the address is sent without
 * spaces around it.
 */
const schema = z.object({
  email: z
    .string()
    .trim()
    .min(1, 'You must enter your email address')
    .refine((email) => emailValidation.safeParse(email).success, 'Please enter a valid email address.'),
});

export function EditCardholderEmail() {
  const params = useRouteParams(OnboardingRoutes.EditCardholderEmail);
  // The key gives each card its own state. Without it, a new `cardId` in the route would keep the
  // address typed for the previous card.
  return <EmailChange key={params.cardId} params={params} />;
}

function EmailChange({ params }: { params: CardParams }) {
  const { change, form } = useEditEmail(params);
  return (
    <ContactChangeFrame change={change} what="email address">
      <FormPage
        control={<IconButton icon={CloseMediumIcon} label="Close" onPress={change.leave} />}
        title="Update email address"
        isBusy={form.isSending}
        actions={
          <Button disabled={form.isSending} onPress={form.submit}>
            Next
          </Button>
        }
      >
        <TextField
          form={form}
          name="email"
          label="Email Address"
          autoFocus
          keyboardType="email-address"
          autoCapitalize="none"
          onSubmitEditing={form.submit}
        />
      </FormPage>
    </ContactChangeFrame>
  );
}

function useEditEmail(params: CardParams) {
  const change = useContactChange(params);
  // Needs `change` from the line above, since both callbacks move its step.
  const action = useAction(cardholderEmailChange, params.cardId, {
    onDone: () => change.setStep('success'),
    onFailed: () => change.setStep('failure'),
  });
  // `typed` is spread last, so that the new address wins over an `email` in `holder`.
  const form = useSchemaForm(
    schema,
    { email: '' },
    { action, submit: (typed) => action.run({ ...change.holder, ...typed }) },
  );
  return { change, form };
}
