import { defineAction } from '@/components/actions';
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
    const problem = status === 'refused' ? 'We couldn’t' : 'We don’t know yet whether we could';
    addToast({ type: 'error', text: `${problem} ${change}. Please try again.` });
  },
});
