import type { TypedDocumentNode } from '@apollo/client';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { useNavigation } from '@/core/navigation';
import { getSession } from '@/core/session/onLogout';
import { asks, InfoAlert } from '@/components/dialogs';
import { useLeadOn, usePromiseState, useRefreshOnFocus, type QueryState } from '@/components/hooks';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import {
  cashbackCardAutoTopupEntity,
  useTrackCashbackAutoTopupDetailsActiveClicked,
  useTrackCashbackAutoTopupDetailsDeleteClicked,
} from '../analytics';
import { MoneyRoutes } from '../routeNames';
import type { Kind } from './kinds';

type TopUp = { amountInPence: number; status: string; paymentMethodToken: string | null };
type Answer = { data?: { topUp: TopUp | null } | undefined };
type Change = TypedDocumentNode<unknown, { autoTopupId: string }>;

export type TopUpDetailsOptions = {
  walletId: string;
  id: string;
  kind: Kind;
  result: Omit<QueryState, 'refetch'> & Answer & { refetch: () => Promise<Answer> };
  changes: Record<'enable' | 'disable' | 'cancel', Change>;
  /** The text that asks for confirmation before the top-up is cancelled. */
  question: string;
};

/** Pauses, resumes and cancels a top-up, one change at a time. The screen shows the server's status. */
export function useTopUpDetails({ walletId, id, kind, result, changes, question }: TopUpDetailsOptions) {
  const { popTo } = useNavigation();
  const leadOn = useLeadOn();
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

  /**
   * Changes the top-up. Resolves to whether it has the wanted status. If the request fails, the server is asked for the
   * status, since only the response may have been lost.
   */
  async function change(action: keyof typeof changes, wanted: string) {
    const session = getSession();
    try {
      await client.mutate({
        mutation: changes[action],
        variables: { autoTopupId: id },
        context: { withCastleToken: true },
      });
      return true;
    } catch (error) {
      captureException(error, {
        tags: { namespace: 'cashback' },
        contexts: { extra: { action, autoTopUpId: id, walletId } },
      });
      const { data } = await result.refetch().catch((): Answer => ({}));
      if (data?.topUp?.status === wanted) return true;
      if (session === getSession()) void InfoAlert("Oops, something's gone wrong. Please try again later.");
      return false;
    }
  }

  const isEnabled = topUp?.status === AUTO_TOP_UP_STATUS.ENABLED;
  const [toggle, isChanging] = usePromiseState(async () => {
    trackActive({}, about);
    await (isEnabled
      ? change('disable', AUTO_TOP_UP_STATUS.DISABLED)
      : change('enable', AUTO_TOP_UP_STATUS.ENABLED));
    // An earlier query that is still running may return the old status.
    void refresh();
  });

  const [cancel, isCancelling] = usePromiseState(async () => {
    if (isChanging || !(await asks('Are you sure?', question, 'Yes', 'No'))) return;
    trackDelete({}, about);
    const isCancelled = await change('cancel', AUTO_TOP_UP_STATUS.CANCELLED);
    if (isCancelled) leadOn(() => popTo(MoneyRoutes.AutoTopUp, { walletId }));
  });

  return {
    topUp,
    isEnabled,
    isChanging,
    isCancelling,
    toggle: () => void (isCancelling || toggle()),
    cancel: () => void cancel(),
  };
}
