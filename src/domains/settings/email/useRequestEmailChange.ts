import { sayUnconfirmed, useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { getGqlError } from '../getGqlError';
import { emailChange } from './emailChange';

/** Sends a verification link to a new address. `failure` is the title of the message if the server refuses. */
export const useRequestEmailChange = (
  failure: string,
  onDone: (address: string, change: object, isEarlier: boolean) => void,
) =>
  useAction(emailChange, 'customer', {
    onDone,
    onRefused: (error) => void InfoAlert(failure, getGqlError(error)),
    onUnknown: (_, { email }) => void sayUnconfirmed(`an email was sent to ${email}`),
  });
