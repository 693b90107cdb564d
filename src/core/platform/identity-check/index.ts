import { buildSettings } from '@/core/buildSettings';
import { showDialog } from '../dialog';
import { takePhoto } from './camera';
import { IdentityCheckError, type IdentityCheckSettings } from './types';

export { IdentityCheckError, type IdentityCheckSettings } from './types';

/** Milliseconds. Photos are larger than other requests. */
const UPLOAD_LIMIT = 60_000;

async function sayWhatIsNeeded() {
  const answer = await showDialog({
    title: 'Have your ID ready',
    message:
      'Take a photo of your passport or of the front of your driving licence. Everything on it has to be readable.',
    buttons: [{ label: 'Not now', role: 'cancel' }, { label: 'Continue' }],
  });
  if (answer === 0) throw new IdentityCheckError('userExit');
}

async function send(sdkToken: string, { type, content }: Awaited<ReturnType<typeof takePhoto>>) {
  const answer = await fetch(`${buildSettings.identityCheckUrl}/identity-check/photos`, {
    method: 'POST',
    headers: { authorization: `Bearer ${sdkToken}`, 'content-type': type },
    body: content,
    signal: AbortSignal.timeout(UPLOAD_LIMIT),
  }).catch(() => undefined);
  if (!answer?.ok) throw new IdentityCheckError('uploadFailed');
}

/**
 * Lets the customer photograph an identity document, and uploads the photo to the identity-check service. Resolves
 * after the upload, and rejects with an `IdentityCheckError`.
 */
export async function startIdentityCheck({ sdkToken, flowSteps }: IdentityCheckSettings): Promise<void> {
  if (flowSteps.welcome) await sayWhatIsNeeded();
  await send(sdkToken, await takePhoto());
}
