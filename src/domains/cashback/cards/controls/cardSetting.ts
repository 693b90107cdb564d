import { defineAction, sayUnconfirmed } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { addToast } from '@/components/toasts';
import { checkSaved, save, settings, type Change } from './settings';

/** Switches a setting of a card. Its subject is the card's id, so that one setting is saved at a time. */
export const cardSetting = defineAction<Change, object>({
  send: save,
  check: checkSaved,
  onDone(_, { setting, isOn }) {
    if (!isOn || setting !== 'magstripe') return;
    void InfoAlert(
      'Higher-risk payments',
      'To help protect you from fraud, swipe, manual entry and over the phone payments will only be enabled for the next 24 hours.',
    );
  },
  onUntold({ status, input: { setting, isOn } }) {
    if (status === 'done') return;
    const change = settings[setting][isOn ? 'toTurnOn' : 'toTurnOff'];
    if (status === 'refused') addToast({ type: 'error', text: `We couldn’t ${change}. Please try again.` });
    // This message doesn't ask for another press, which could undo the change.
    else void sayUnconfirmed(`we could ${change}`);
  },
});
