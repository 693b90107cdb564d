import { z } from 'zod';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useGetObfuscatedCustomerMobileQuery } from '@/auth/otp/getObfuscatedCustomerMobile.generated';
import { useAccount } from '@/core/session/state/account';
import { getGqlError, useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { useSchemaForm } from '@/components/form';
import { useIsOpen } from '@/components/hooks';
import { mobileNumberValidation } from '@/components/validation';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { useOTPVerification } from '../identity-check/useOTPVerification';
import { SettingsRoutes } from '../routeNames';
import { ALERT_MESSAGE_FAILURE, mobileChange } from './mobileChange';

const schema = z.object({ mobile: mobileNumberValidation });

/** The form for the number to which one-time codes go. The customer first needs a code to the old number. */
export function useUpdateMobile() {
  const { onUpdated } = useRouteParams(SettingsRoutes.MobileUpdate);
  const { navigate } = useNavigation();
  const { accountId } = useAccount();
  const known = useGetObfuscatedCustomerMobileQuery({
    variables: { accountId },
    fetchPolicy: 'network-only',
    skip: !accountId,
  });
  const verifyByCode = useOTPVerification();
  const verifyIdentity = useIdentityVerification();
  const action = useAction(mobileChange, 'customer', {
    // For customers who have left the processing screen and come back.
    onDone: () => navigate(SettingsRoutes.ProcessingMobileUpdate),
  });
  const isOpen = useIsOpen();

  const verify = async () => {
    // Until this has loaded, it's unknown whether the customer has a number.
    const { data } = known.data ? known : await known.refetch();
    if (!isOpen.current) return false;
    return data?.accountPlatform.obfuscatedCustomerAccount?.correspondenceDetails?.mobile
      ? verifyByCode({
          image: 'mobileNumber',
          title: null,
          subheading: null,
          text: null,
          journey: 'mobile update',
        })
      : verifyIdentity();
  };

  const submit = async ({ mobile }: { mobile: string }) => {
    try {
      if (!(await verify()) || !isOpen.current) return;
    } catch (error) {
      if (isOpen.current) void InfoAlert(ALERT_MESSAGE_FAILURE, getGqlError(error));
      return;
    }
    action.run({ mobile, onUpdated });
    navigate(SettingsRoutes.ProcessingMobileUpdate);
  };

  const form = useSchemaForm(schema, { mobile: '' }, { action, submit });
  // One-time codes go to this number, so customers have to leave the field, and see their entry, before saving.
  const isSeen = form.formState.touchedFields.mobile || action.unsaved !== undefined;
  return { ...form, canSubmit: form.canSubmit && isSeen };
}
