import { useNavigation } from '@/core/navigation';
import { LoggedOutRoutes } from '@/core/session/routeNames';
import { useAction } from '@/components/actions';
import { NavigationContainer } from '@/components/navigation-container';
import { passwordReset } from './passwordReset';
import { ResetPasswordForm } from './ResetPasswordForm';

export default function ResetPasswordScreen() {
  const { navigate } = useNavigation();
  const { run, isRunning, unsaved } = useAction(passwordReset, 'customer', {
    onDone: (_result, _values, isEarlier) => isEarlier || navigate(LoggedOutRoutes.Authenticate),
  });
  return (
    <NavigationContainer title="Create a new password" collapsed>
      <ResetPasswordForm unsaved={unsaved} isSending={isRunning} onSubmit={run} />
    </NavigationContainer>
  );
}
