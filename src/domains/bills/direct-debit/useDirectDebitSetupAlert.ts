/*
 * Puts the question about the account holder to the customer when the screen opens, and reports
 * the answer. The dialog's promise resolves on Continue and rejects on Cancel, so the two handlers
 * of `then` stand for the two answers.
 */
import { useEffect, useEffectEvent } from 'react';
import { ConfirmAlert } from '@/components/dialogs';
import { useIsOpen } from '@/components/hooks';
import {
  useTrackDirectDebitAccountHolderCancelled,
  useTrackDirectDebitAccountHolderConfirmed,
} from '../analytics';

export const CONFIRM_ACCOUNT_HOLDER_TITLE = 'Authorised account holder';

const MESSAGE =
  'Please note: you cannot proceed with this payment change if you’re not the account holder or if more than one person is required to authorise Direct Debits on this account.';

/** Asks on opening whether the customer may set up a Direct Debit for this account. If not, leaves the screen. */
export function useDirectDebitSetupAlert(leave: () => void) {
  const isOpen = useIsOpen();
  const trackConfirmed = useTrackDirectDebitAccountHolderConfirmed();
  const trackCancelled = useTrackDirectDebitAccountHolderCancelled();
  const confirm = useEffectEvent(() => trackConfirmed());
  const cancel = useEffectEvent(() => {
    trackCancelled();
    // The answer may come after the screen has closed. Leaving then would close whatever is open
    // instead.
    if (isOpen.current) leave();
  });
  useEffect(() => {
    ConfirmAlert(CONFIRM_ACCOUNT_HOLDER_TITLE, MESSAGE, 'Continue', 'Cancel').then(confirm, cancel);
  }, []);
}
