/*
 * Dialogs for payments whose outcome is open. Two ask a question and one only informs.
 */
import { asks, ConfirmAlert, InfoAlert } from '@/components/dialogs';

/**
 * Nothing is stopped here: the caller gets the dialog's result and acts on it.
 */
export const askToStop = () =>
  ConfirmAlert(
    'Stop this payment?',
    'If you have already approved it, it may still go through.',
    'Stop',
    'Carry on',
  );

export const askToPayAgain = () =>
  asks(
    'Pay again?',
    "We don't know yet whether your last payment went through. If it did, you will pay twice.",
    'Pay again',
  );

export const sayPaymentUnconfirmed = () =>
  InfoAlert(
    'Payment not confirmed',
    "We don't know yet whether your payment went through. Please check with your bank before you pay again.",
  );
