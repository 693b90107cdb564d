import { useAtomValue } from 'jotai';
import { triggerHaptic } from '@/core/platform/haptics';
import { favouriteChange } from './favouriteChange';
import type { Partner } from './partners';

/** Whether a partner is a favourite, and the function that changes it. The change shows at once. */
export function useFavourite({ id, favourite }: Pick<Partner, 'id' | 'favourite'>) {
  const state = useAtomValue(favouriteChange.stateOf(id));
  const isFavourite = state.status === 'running' ? state.input.favourite : favourite;
  const toggle = () => {
    triggerHaptic('impactLight');
    void favouriteChange.run(id, { id, favourite: !isFavourite });
  };
  return [isFavourite, toggle] as const;
}
