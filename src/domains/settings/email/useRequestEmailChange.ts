import { sayUnconfirmed, useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { getGqlError } from '../getGqlError';
import { emailChange } from './emailChange';

/** Sends a verification link to a new address. `failure` is the title of the message if the server refuses. */
export function useRequestEmailChange(
  failure: string,
  onDone: (address: string, change: object, isEarlier: boolean) => void,
) {
  const { run, isRunning, unsaved } = useAction(emailChange, 'customer', {
    onDone,
    onRefused: (error) => void InfoAlert(failure, getGqlError(error)),
    onUnknown: (_, { email }) => void sayUnconfirmed(`an email was sent to ${email}`),
  });
  return { requestEmailChange: run, requestingEmailChange: isRunning, unsavedEmail: unsaved?.email };
}
