import { Vibration } from 'react-native';
import { trigger } from 'react-native-haptic-feedback';
import type { Haptic, HapticOptions } from './types';

export type { Haptic, HapticOptions };

/** A short touch that the customer feels. */
export const triggerHaptic = (haptic: Haptic, options?: HapticOptions) => void trigger(haptic, options);

/** A pause and one buzz, once: the app's way to say that something has arrived or is done. */
export const vibrate = () => Vibration.vibrate([600, 400], false);
