import { captureException } from '@/core/crash';
import { defineAction, tellOutcome } from '@/components/actions';
import { checkSaved, save, type Change } from '../controls/settings';

/** Enables swipe and manual entry payments after one was refused. Its subject is the card's id. */
export const swipePayments = defineAction<Change & { walletId: string }, object>({
  send: save,
  check: checkSaved,
  onUntold: tellOutcome('swipe and manual entry payments are enabled'),
  onFailed: (error, { walletId }) =>
    void captureException(error, { tags: { namespace: 'cashback' }, contexts: { extra: { walletId } } }),
});
