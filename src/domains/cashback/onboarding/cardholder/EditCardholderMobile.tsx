/*
 * Shows the two steps of changing a cardholder's mobile number: a form that takes the number, then
 * the confirmation of a texted code. Both steps draw on one useEditMobile result, so the number,
 * the form and the busy state are shared between them. ContactChangeFrame surrounds both and
 * receives the same change state that picks the step.
 */
import { useRouteParams } from '@/core/navigation';
import { TextField } from '@/components/form';
import { Button, IconButton } from '@/design-system/first';
import { CloseMediumIcon } from '@/design-system/icons';
import { OnboardingRoutes } from '../routeNames';
import { ConfirmMobile } from './ConfirmMobile';
import { ContactChangeFrame } from './ContactChangeFrame';
import { FormPage } from './FormPage';
import type { CardParams } from './useContactChange';
import { useEditMobile } from './useEditMobile';

export const EditMobileTest = {
  screen: 'edit-mobile-screen',
  dismiss: 'edit-mobile-dismiss',
  input: 'edit-mobile-input',
  submit: 'edit-mobile-submit',
};

export function EditCardholderMobile() {
  const params = useRouteParams(OnboardingRoutes.EditCardholderMobile);
  // The key remounts MobileChange when the route's card changes, so text or a step that belongs to
  // one card can't carry over to another.
  return <MobileChange key={params.cardId} params={params} />;
}

function MobileChange({ params }: { params: CardParams }) {
  const edit = useEditMobile(params);
  const { change, form, isBusy } = edit;
  // Confirmation needs both the verify step and a number. With the step at 'verify' but no number,
  // the form is shown instead.
  return (
    <ContactChangeFrame change={change} what="mobile number">
      {change.step === 'verify' && edit.mobile ? (
        <ConfirmMobile edit={edit} />
      ) : (
        <FormPage
          testID={EditMobileTest.screen}
          control={
            <IconButton
              testID={EditMobileTest.dismiss}
              icon={CloseMediumIcon}
              label="Close"
              onPress={change.leave}
            />
          }
          title="Update mobile number"
          text="Enter your mobile number and we'll text a code to confirm it's you."
          isBusy={isBusy}
          actions={
            <Button testID={EditMobileTest.submit} disabled={isBusy} onPress={form.submit}>
              Next
            </Button>
          }
        >
          <TextField
            form={form}
            name="mobile"
            testID={EditMobileTest.input}
            label="Mobile number"
            autoFocus
            keyboardType="phone-pad"
            inputMode="tel"
            onSubmitEditing={form.submit}
          />
        </FormPage>
      )}
    </ContactChangeFrame>
  );
}
