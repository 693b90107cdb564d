import dayjs from 'dayjs';
import { useAtom } from 'jotai';
import { now } from '@/core/platform/clock';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { cashbackStore } from '../../shared/cashbackStore';

const dismissedAtAtom = atomWithPersistence<string | null>(
  'cashbackCardholderOnboardingDismissedAt',
  null,
  cashbackStore,
);

/** Once the prompt for a cardholder's mobile number was dismissed, it stays away for a week. */
export function useCardholderOnboardingModal() {
  const [dismissedAt, setDismissedAt] = useAtom(dismissedAtAtom);
  return {
    hasBeenDismissedInLast7Days: dismissedAt !== null && dayjs(now()).diff(dismissedAt, 'day') < 7,
    dismiss: () => setDismissedAt(new Date(now()).toISOString()),
  };
}
