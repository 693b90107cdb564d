import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { passwordChange } from './passwordChange';

/** Changes the password, and closes the screen once it is done. */
export function useUpdatePassword() {
  const { goBack } = useNavigation();
  const { run, isRunning } = useAction(passwordChange, 'customer', {
    onDone(_result, _change, isEarlier) {
      // The passwords needn't stay in memory.
      passwordChange.forget('customer');
      if (!isEarlier) goBack();
    },
  });
  const updatePassword = (currentPassword: string, newPassword: string) =>
    run({ currentPassword, newPassword });
  return { updatePassword, isUpdating: isRunning };
}
