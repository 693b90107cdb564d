import { showDialog } from '../dialog';
import { phone } from '../phone-panel/phone';
import type { DeviceLock, PromptOutcome } from './types';

export type { DeviceLock, PromptOutcome };

export async function getDeviceLock(): Promise<DeviceLock> {
  const { deviceLock } = phone.state;
  return deviceLock === 'none' ? {} : { kind: deviceLock };
}

const ANSWERS = [
  { label: 'Cancel', outcome: 'cancelled', role: 'cancel' },
  { label: 'No', outcome: 'refused' },
  { label: 'Yes', outcome: 'accepted' },
] as const;

/** Opens the phone's unlock prompt: face, finger or, if those fail, the phone's code. */
export async function promptForDeviceLock(message = 'Unlock QV', payment?: string): Promise<PromptOutcome> {
  const { deviceLock, devicePrompt } = phone.state;
  if (deviceLock === 'none') return 'broken';
  if (devicePrompt !== 'ask') return devicePrompt;
  const pressed = await showDialog({
    title: message,
    message: [payment, 'This browser plays the phone. Does it know you?'].filter(Boolean).join('\n\n'),
    buttons: ANSWERS,
  });
  return ANSWERS[pressed]!.outcome;
}
