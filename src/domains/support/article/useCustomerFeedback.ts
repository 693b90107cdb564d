import { useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { customerFeedback } from './customerFeedback';

/** Sends feedback about an article or a screen. `id` says which. */
export const useCustomerFeedback = (id: string, onDone: () => void) =>
  useAction(customerFeedback, id, {
    onDone,
    onFailed: (_error, _feedback, status) =>
      void InfoAlert(
        status === 'refused' ? 'Feedback failed to be sent' : "We don't know whether your feedback was sent",
      ),
  });
