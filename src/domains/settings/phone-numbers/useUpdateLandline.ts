import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { landlineChange } from './landlineChange';

/** Changes the landline number after a check of the customer's identity, and closes the screen once it is done. */
export function useUpdateLandline() {
  const { goBack } = useNavigation();
  const verifyIdentity = useIdentityVerification();
  const { run, isRunning, unsaved } = useAction(landlineChange, 'customer', {
    onDone: (_result, _landline, isEarlier) => isEarlier || goBack(),
  });
  const updateLandline = async (change: { landline: string }) => {
    if (await verifyIdentity()) run(change);
  };
  return { updateLandline, updatingLandline: isRunning, unsavedLandline: unsaved?.landline };
}
