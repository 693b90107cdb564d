import { keyValueStore } from '@/core/platform/storage';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';

/** What the phone remembers of the cashback card, whoever is logged in. */
export const cashbackStore = keyValueStore('cashback-store', { encrypted: true });

/** When something was shown or put away. It is a text once the app has started anew; being there is what counts. */
type Moment = Date | string | null;

export const momentAtom = (key: string) => atomWithPersistence<Moment>(key, null, cashbackStore);
