import { Platform, Vibration } from 'react-native';
import { trigger } from 'react-native-haptic-feedback';
import type { Haptic, HapticOptions } from './types';

export type { Haptic, HapticOptions };

/** A short tap that the customer feels. */
export const triggerHaptic = (haptic: Haptic, options?: HapticOptions) => void trigger(haptic, options);

/** Vibrates once after a short pause. The app does this when something has arrived or is done. */
export const vibrate = () =>
  // iPhones take each number as a pause before a vibration, which always has the same length.
  Vibration.vibrate(Platform.OS === 'ios' ? [600] : [600, 400], false);
