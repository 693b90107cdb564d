/*
 * Holds the wording of the invitation for each kind of phone unlock.
 */
import { SecureAccessType } from '@/core/session/state/appPreferences';

/**
 * The screen destructures the entry for the current type without a check, so a type added to
 * `SecureAccessType` needs all three texts here, or rendering would throw.
 */
export const texts = {
  [SecureAccessType.FACE_ID]: {
    heading: 'Start using Face ID',
    copy: 'Turn on Face ID for fast and secure access to your account.',
    button: 'Turn on Face ID',
  },
  [SecureAccessType.TOUCH_ID]: {
    heading: 'Start using Touch ID',
    copy: 'Turn on Touch ID for fast and secure access to your account.',
    button: 'Turn on Touch ID',
  },
  [SecureAccessType.FINGERPRINT]: {
    heading: 'Start using fingerprint',
    copy: 'Turn on your fingerprint for fast and secure access to your account.',
    button: 'Turn on fingerprint',
  },
  [SecureAccessType.PIN]: {
    heading: 'Start using PIN',
    copy: 'Turn on PIN for fast and secure access to your account.',
    button: 'Turn on PIN',
  },
};
