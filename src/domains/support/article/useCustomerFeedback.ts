import { useAction } from '@/components/actions';
import { customerFeedback } from './customerFeedback';

/** Sends feedback about an article or a screen. `id` says which. */
export const useCustomerFeedback = (id: string, onDone: () => void) =>
  useAction(customerFeedback, id, { onDone });
