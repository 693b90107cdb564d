import { paymentRecord } from '@/core/actions';
import { InfoAlert } from '@/components/dialogs';
import { formatPenceToPounds } from '@/components/formatters';

/** Top-ups by card and by bank whose outcome is unknown. */
export const topUpRecord = paymentRecord('unconfirmedTopUpPayer');

/** For customers who come for another top-up, and don't know yet that the last one has succeeded. */
export const sayLastSucceeded = (pence: number) =>
  InfoAlert(`Your last top up of ${formatPenceToPounds(pence)} was successful.`);
