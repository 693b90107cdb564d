import { phone } from '../phone-panel/phone';
import type { Haptic, HapticOptions } from './types';

export type { Haptic, HapticOptions };

/** A short tap that the customer feels. */
export const triggerHaptic = (haptic: Haptic, _options?: HapticOptions) => phone.set({ lastHaptic: haptic });

/** Vibrates once after a short pause. The app does this when something has arrived or is done. */
export function vibrate() {
  phone.set({ isVibrating: true, vibrations: phone.state.vibrations + 1 });
  setTimeout(() => phone.set({ isVibrating: false }), 1000);
}
