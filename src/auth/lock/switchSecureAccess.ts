import { showDialog } from '@/core/platform/dialog';
import { store } from '@/core/state/store';
import { secureAccessAtom } from '@/core/session/state/preferences';
import { biometricsPrompt } from './devicePrompt';

/** Turns the app lock on or off after a successful unlock prompt. Resolves to whether it did. */
export async function switchSecureAccess(enabled: boolean): Promise<boolean> {
  const { success } = await biometricsPrompt({
    promptMessage: `${enabled ? 'Enable' : 'Disable'} app secure access`,
    onSuccess: () => store.set(secureAccessAtom, { enabled }),
    onFailed: () =>
      void showDialog({
        title: `Could not authenticate. Can only turn secure access ${enabled ? 'ON' : 'OFF'} after authenticated confirmation.`,
      }),
    onError: () => void showDialog({ title: 'An error occurred, please try again.' }),
  });
  return success;
}
