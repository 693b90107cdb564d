import { sayUnconfirmed } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { getGqlError } from './getGqlError';

/**
 * Tells customers that a change has failed, wherever they are, since they would rely on it. `what` completes "We don't
 * know yet whether …", for a lost response.
 */
export const tellFailure =
  (title: string, what: string) => (error: unknown, _input: unknown, status: 'refused' | 'unknown') =>
    void (status === 'refused' ? InfoAlert(title, getGqlError(error)) : sayUnconfirmed(what));
