import { atom } from 'jotai/vanilla';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import type { PaymentCard } from '@/components/payments';

/** The cards added since the app was opened, oldest first. A payment that succeeds empties the list. */
export const newPaymentMethodsAtom = atom<PaymentCard[]>([]);

onLogout(() => store.set(newPaymentMethodsAtom, []));
