import { captureException } from '@/core/crash';
import { useNavigation } from '@/core/navigation';
import { showDialog } from '@/core/platform/dialog';
import { LoggedOutRoutes } from '@/core/session/routeNames';
import { InfoAlert } from '@/components/dialogs';
import { NavigationContainer } from '@/components/navigation-container';
import { useResetPasswordMutation } from './resetPassword.generated';
import { ResetPasswordForm, type ResetPasswordValues } from './ResetPasswordForm';

const UNKNOWN_CUSTOMER = /^(GraphQL error: )?Entity not found by auth-provider$/;

const explain = (error: unknown) =>
  error instanceof Error && UNKNOWN_CUSTOMER.test(error.message)
    ? "Sorry, we don't recognise these details. Please try again."
    : 'Something went wrong, please try again later.';

export default function ResetPasswordScreen() {
  const { navigate, isFocused } = useNavigation();
  const [resetPassword] = useResetPasswordMutation({ context: { withCastleToken: true } });

  const submit = async (variables: ResetPasswordValues) => {
    try {
      const { data } = await resetPassword({ variables });
      if (data?.startPasswordReset.status !== 'DONE') throw new Error('The password reset was not started');
      void showDialog({
        title: 'Password reset',
        message: 'We have sent you an email with a link to reset your password.',
      });
      if (isFocused()) navigate(LoggedOutRoutes.Authenticate);
    } catch (error) {
      captureException(error, {
        tags: { namespace: 'auth' },
        contexts: { extra: { stage: 'ResetPasswordScreen -> handleSubmit' } },
      });
      void InfoAlert('Password reset failed', explain(error));
    }
  };

  return (
    <NavigationContainer title="Create a new password" collapsed>
      <ResetPasswordForm onSubmit={submit} />
    </NavigationContainer>
  );
}
