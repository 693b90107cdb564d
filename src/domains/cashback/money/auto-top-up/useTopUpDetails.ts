/*
 * Drives the details screen of one top-up. `toggle` and `cancel` both go through `change`, which
 * runs the shared action for this id. The status shown comes from the query result and isn't
 * changed ahead of the server's answer. After a pause or resume the query is refreshed, and after
 * a cancellation the screen returns to the list.
 */
import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { asks } from '@/components/dialogs';
import { usePromiseState, useRefreshOnFocus, type QueryState } from '@/components/hooks';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import {
  cashbackCardAutoTopupEntity,
  useTrackCashbackAutoTopupDetailsActiveClicked,
  useTrackCashbackAutoTopupDetailsDeleteClicked,
} from '../analytics';
import { MoneyRoutes } from '../routeNames';
import { autoTopUpChange } from './autoTopUpChange';
import type { Kind } from './kinds';

type TopUp = { amountInPence: number; status: string; paymentMethodToken: string | null };

export type TopUpDetailsOptions = {
  walletId: string;
  id: string;
  kind: Kind;
  /**
   * The caller runs the query, so low-balance and scheduled top-ups can both use this hook.
   */
  result: QueryState & { data?: { topUp: TopUp | null } | undefined; refetch: () => Promise<unknown> };
  /** The text that asks for confirmation before the top-up is cancelled. */
  question: string;
};

/** Pauses, resumes and cancels a top-up, one change at a time. The screen shows the server's status. */
export function useTopUpDetails({ walletId, id, kind, result, question }: TopUpDetailsOptions) {
  const { popTo } = useNavigation();
  const trackActive = useTrackCashbackAutoTopupDetailsActiveClicked();
  const trackDelete = useTrackCashbackAutoTopupDetailsDeleteClicked();
  const about = {
    contexts: [
      cashbackCardCustomerEntity({ wallet_id: walletId }),
      cashbackCardAutoTopupEntity({ auto_topup_type: kind }),
    ],
  };
  const refresh = useRefreshOnFocus(result);
  const topUp = result.data?.topUp;

  // The top-up's id is the subject, so the running state belongs to this top-up and not to the
  // whole wallet.
  const { state, isRunning, run } = useAction(autoTopUpChange, id, {
    onDone(_, { action }) {
      if (action === 'cancel') popTo(MoneyRoutes.AutoTopUp, { walletId });
      // An earlier query that is still running may return the old status.
      else void refresh();
    },
  });
  // The wallet's id isn't sent to the server. `autoTopUpChange` needs it for its failure report.
  const change = (action: 'enable' | 'disable' | 'cancel') => run({ id, walletId, kind, action });
  // Tells a running cancellation from a running pause or resume, so `isChanging` and
  // `isCancelling` are never both true.
  const isCancelling = state.status === 'running' && state.input.action === 'cancel';
  // Also false while the top-up hasn't loaded.
  const isEnabled = topUp?.status === AUTO_TOP_UP_STATUS.ENABLED;
  const [cancel] = usePromiseState(async () => {
    // A running change prevents even the question. If the customer declines, nothing is tracked or
    // sent.
    if (isRunning || !(await asks('Are you sure?', question, 'Yes', 'No'))) return;
    trackDelete({}, about);
    change('cancel');
  });

  return {
    topUp,
    isEnabled,
    isChanging: isRunning && !isCancelling,
    isCancelling,
    toggle() {
      if (isRunning) return;
      trackActive({}, about);
      // The direction follows the last status loaded: ENABLED leads to 'disable', anything else to
      // 'enable'.
      change(isEnabled ? 'disable' : 'enable');
    },
    cancel,
  };
}
