import { getSession } from '@/core/session/onLogout';
import { usePromiseState } from '@/components/hooks';
import { useToast } from '@/components/toasts';
import type { CardSettingsFragment } from './controls.generated';
import { changeCard, type Switch } from './changeCard';

export type Setting = {
  isOn: (card: CardSettingsFragment) => boolean;
  on: Switch;
  off: Switch;
  /** Completes the error message "We couldn’t …". */
  toTurnOn: string;
  toTurnOff: string;
  onTurnedOn?: () => void;
};

/**
 * Toggles a card's setting on the server. The response updates the cache, and with it every screen that shows the card.
 */
export function useToggle({ isOn, on, off, toTurnOn, toTurnOff, onTurnedOn }: Setting) {
  const addToast = useToast();
  return usePromiseState(async (card: CardSettingsFragment) => {
    const wasOn = isOn(card);
    const session = getSession();
    const changed = await changeCard(wasOn ? off : on, card.id);
    if (session !== getSession()) return;
    if (!changed || isOn(changed) === wasOn) {
      addToast({ type: 'error', text: `We couldn’t ${wasOn ? toTurnOff : toTurnOn}. Please try again.` });
    } else if (!wasOn) onTurnedOn?.();
  });
}
