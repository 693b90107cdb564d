/*
 * Connects the shared open state of the log-out sheet with the actions behind its buttons. A
 * button passes its result to confirm, which looks up the action and runs it.
 */
import { lockApp } from '@/auth/lock/devicePrompt';
import { switchSecureAccess } from '@/auth/lock/switchSecureAccess';
import { logout } from '@/core/session/logout';
import {
  useIsShowLogoutConfirmation,
  useSetShowLogoutConfirmation,
} from '@/core/session/state/logoutConfirmation';

/**
 * Keys and values are the same, so keyof below yields the values as well.
 */
export const LogoutConfirmationResult = {
  LOG_OUT: 'LOG_OUT',
  LOCK_APP: 'LOCK_APP',
  ENABLE_SECURE_ID: 'ENABLE_SECURE_ID',
} as const;
export type LogoutConfirmationResult = keyof typeof LogoutConfirmationResult;

/** Whether the log-out sheet is open, and the actions of its buttons. */
export function useLogoutConfirmation() {
  const isVisible = useIsShowLogoutConfirmation();
  const setVisible = useSetShowLogoutConfirmation();
  const dismiss = () => setVisible(false);

  // The Record type makes a result without an action a type error.
  const actions: Record<LogoutConfirmationResult, () => unknown> = {
    LOG_OUT: logout,
    LOCK_APP: lockApp,
    ENABLE_SECURE_ID: () => switchSecureAccess(true),
  };
  const confirm = async (result: LogoutConfirmationResult) => {
    // Closes the sheet first, so that it isn't open behind the unlock prompt or its dialogs.
    dismiss();
    await actions[result]();
  };
  return { isVisible, dismiss, confirm };
}
