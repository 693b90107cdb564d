/*
 * Shows the app lock as a switch, described by the kind of unlock that the phone has. Turning it
 * on goes straight to switchSecureAccess, and turning it off asks for confirmation first.
 */
import { switchSecureAccess } from '@/auth/lock/switchSecureAccess';
import { SecureAccessType, useSecureAccessState } from '@/core/session/state/appPreferences';
import { BubbleKit } from '@/components/bubble-kit';
import { ConfirmAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';

export const TEST = { ROW: 'SecureAccessRow', SWITCH: 'SecureAccessRowSwitch' };

const texts = {
  [SecureAccessType.FACE_ID]: {
    ready: 'Use Face ID to log in',
    missing: 'Please configure your Face ID first',
  },
  [SecureAccessType.TOUCH_ID]: {
    ready: 'Use Touch ID to log in',
    missing: 'Please configure your Touch ID first',
  },
  [SecureAccessType.FINGERPRINT]: {
    ready: 'Use fingerprint to log in',
    missing: 'Please configure your fingerprint access first',
  },
  [SecureAccessType.PIN]: {
    ready: 'Use PIN to log in',
    missing: 'Please configure your system PIN first',
  },
};

/**
 * A rejected confirmation becomes false and the lock stays on. The handler is the second argument
 * of then, so it doesn't hide a failure of switchSecureAccess itself.
 */
const turnOff = () =>
  ConfirmAlert('Are you sure?', 'Please confirm you want to disable secure app access', 'Disable').then(
    () => switchSecureAccess(false),
    () => false,
  );

/** The switch for the app lock, which asks for the phone's own unlock. */
export function SecureAccessRow() {
  const [{ configured, enabled, type }] = useSecureAccessState();
  // The direction follows from the current state, and the switch is disabled while a change runs,
  // so a second press can't start another.
  const [change, isChanging] = usePromiseState(() => (enabled ? turnOff() : switchSecureAccess(true)));
  // Without a type, the subtitle falls back to the PIN's "missing" text, even if configured is
  // true.
  return (
    <BubbleKit.Row.Toggle
      testID={TEST.SWITCH}
      switchDataTest={TEST.SWITCH}
      title="Secure ID"
      subtitle={texts[type ?? SecureAccessType.PIN][configured && type ? 'ready' : 'missing']}
      checked={enabled === true}
      disabled={!configured || isChanging}
      isLoading={isChanging}
      onPress={change}
    />
  );
}
