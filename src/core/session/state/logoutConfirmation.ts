import { atom, useAtomValue, useSetAtom } from 'jotai';

/** Whether the sheet that asks before logging out is on screen. */
export const isShowLogoutConfirmationAtom = atom(false);

export const useIsShowLogoutConfirmation = () => useAtomValue(isShowLogoutConfirmationAtom);
export const useSetShowLogoutConfirmation = () => useSetAtom(isShowLogoutConfirmationAtom);
