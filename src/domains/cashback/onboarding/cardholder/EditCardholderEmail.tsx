import { z } from 'zod';
import { useRouteParams } from '@/core/navigation';
import { TextField, useSchemaForm } from '@/components/form';
import { emailValidation } from '@/components/validation';
import { Button, IconButton } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { useTrackCashbackCardCardholderEditEmailSuccess } from '../analytics';
import { OnboardingRoutes } from '../routeNames';
import { useCbcSetCardHolderEmailMutation } from './cardholder.generated';
import { ContactChangeFrame } from './ContactChangeFrame';
import { FormPage } from './FormPage';
import { useContactChange, type CardParams } from './useContactChange';
import { contextsOf } from './useViewCardholderDetails';

const schema = z.object({
  email: z
    .string()
    .trim()
    .min(1, 'You must enter your email address')
    .refine((email) => emailValidation.safeParse(email).success, 'Please enter a valid email address.'),
});

export function EditCardholderEmail() {
  const params = useRouteParams(OnboardingRoutes.EditCardholderEmail);
  return <EmailChange key={params.cardId} params={params} />;
}

function EmailChange({ params }: { params: CardParams }) {
  const { change, form, submit } = useEditEmail(params);
  return (
    <ContactChangeFrame change={change} what="email address">
      <FormPage
        control={<IconButton icon={CloseMediumIcon} label="Close" onPress={change.leave} />}
        title="Update email address"
        isBusy={form.isSubmitting}
        actions={
          <Button disabled={form.isSubmitting} onPress={submit}>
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
          returnKeyType="send"
          onSubmitEditing={submit}
        />
      </FormPage>
    </ContactChangeFrame>
  );
}

function useEditEmail(params: CardParams) {
  const change = useContactChange(params);
  const form = useSchemaForm(schema, { email: '' });
  const [save] = useCbcSetCardHolderEmailMutation({ context: { withCastleToken: true } });
  const trackSuccess = useTrackCashbackCardCardholderEditEmailSuccess();
  const submit = form.handleSubmit(async ({ email }) => {
    try {
      const { data } = await save({ variables: { cardHolderId: change.getHolderId(), email } });
      if (!data?.cbcSetCardHolderEmail) throw new Error('The email address was not changed');
    } catch (error) {
      change.fail(error);
      return;
    }
    change.showChange({ email });
    trackSuccess({}, contextsOf(params, false));
  });
  return { change, form, submit: () => void submit() };
}
