import { showDialog } from '@/core/platform/dialog';
import { store } from '@/core/state/store';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { biometricsPrompt } from './devicePrompt';

/** Turns the app lock on or off after a successful unlock prompt. Resolves to whether it did. */
export async function switchSecureAccess(enabled: boolean): Promise<boolean> {
  const outcome = await biometricsPrompt(`${enabled ? 'Enable' : 'Disable'} app secure access`);
  if (outcome === 'accepted') store.set(secureAccessAtom, { enabled });
  if (outcome === 'refused') {
    void showDialog({
      title: `Could not authenticate. Can only turn secure access ${enabled ? 'ON' : 'OFF'} after authenticated confirmation.`,
    });
  }
  if (outcome === 'broken') void showDialog({ title: 'An error occurred, please try again.' });
  return outcome === 'accepted';
}
