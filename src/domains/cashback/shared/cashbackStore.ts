import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/** The cashback's storage on the phone. It isn't cleared at the log-out, and all customers share it. */
export const cashbackStore = keyValueStore('cashback-store', { encrypted: true });

/** When something was shown or dismissed. It is a string after a restart of the app, but only its presence matters. */
type Moment = Date | string | null;

export const momentAtom = (key: string) => atomWithPersistence<Moment>(key, null, cashbackStore);
