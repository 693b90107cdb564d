/*
 * Plays the camera step of a phone in the browser: the permission is settled in the played phone's
 * state, and only then does the camera dialog open.
 */
import { showDialog } from '../dialog';
import { phone } from '../phone-panel/phone';
import { showCamera } from './playedCamera';
import { IdentityCheckError, type TakePhoto } from './types';

/** Asks for the permission once, as phones do. */
async function mayUseCamera() {
  if (phone.state.camera === 'denied') {
    const answer = await showDialog({
      title: 'Allow QV to take pictures?',
      buttons: [{ label: "Don't allow" }, { label: 'Allow' }],
    });
    // Only 1, the place of "Allow", grants it. "blocked" isn't asked about again.
    phone.set({ camera: answer === 1 ? 'granted' : 'blocked' });
  }
  return phone.state.camera === 'granted';
}

export const takePhoto: TakePhoto = async () => {
  if (!(await mayUseCamera())) throw new IdentityCheckError('cameraPermission');
  return showCamera();
};
