/*
 * Gives components the shared `logout` function itself, so its identity stays the same between
 * renders.
 */
import { logout } from './logout';

export const useLogout = () => logout;
