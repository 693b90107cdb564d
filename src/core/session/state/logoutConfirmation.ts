import { atom, useAtomValue, useSetAtom } from 'jotai';

/** Whether the sheet that confirms a log-out is open. */
export const isShowLogoutConfirmationAtom = atom(false);

export const useIsShowLogoutConfirmation = () => useAtomValue(isShowLogoutConfirmationAtom);
export const useSetShowLogoutConfirmation = () => useSetAtom(isShowLogoutConfirmationAtom);
