import { atom } from 'jotai/vanilla';
import type { PaymentCardScheme } from '@/core/graphql/schema.generated';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';

/** A debit card that pays for bills. */
export type PaymentMethodType = {
  /** The vendor's token, if the card isn't stored. */
  id: string;
  scheme: PaymentCardScheme;
  lastFourDigits: string;
  expiry: { month: number; year: number };
};

/** The cards added since the app was opened, oldest first. A payment that succeeds empties the list. */
export const newPaymentMethodsAtom = atom<PaymentMethodType[]>([]);

onLogout(() => store.set(newPaymentMethodsAtom, []));
