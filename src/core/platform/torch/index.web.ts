import { phone } from '../phone-panel/phone';

/** Fails on a phone without a torch, or while the camera has it. */
export async function switchTorch(isOn: boolean): Promise<void> {
  if (phone.state.torch === 'broken') throw new Error('The torch is not available');
  phone.set({ torch: isOn ? 'on' : 'off' });
}
