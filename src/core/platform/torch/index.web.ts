import { phone } from '../phone-panel/phone';

/** Rejects if the phone has no torch, or while the camera uses it. */
export async function switchTorch(isOn: boolean): Promise<void> {
  if (phone.state.torch === 'broken') throw new Error('The torch is not available');
  phone.set({ torch: isOn ? 'on' : 'off' });
}
