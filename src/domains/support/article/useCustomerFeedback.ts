import { useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { customerFeedback } from './customerFeedback';

/** Sends feedback about an article or a screen. `id` says which. */
export const useCustomerFeedback = (id: string, onDone: () => void) =>
  useAction(customerFeedback, id, {
    onDone: (_result, _feedback, isEarlier) => isEarlier || onDone(),
    onRefused: () => void InfoAlert('Feedback failed to be sent'),
    onUnknown: () => void InfoAlert("We don't know whether your feedback was sent"),
  });
