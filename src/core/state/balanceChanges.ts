import { atom } from 'jotai';

/** How often the customer's balance may have changed since the app started. */
export const balanceChangesAtom = atom(0);
