import type { TypedDocumentNode } from '@apollo/client';
import { captureException } from '@/app/crash';
import { client } from '@/app/graphql/client';
import type { CbcAutoTopupStatus } from '@/app/graphql/schema.generated';
import { useNavigation } from '@/app/navigation';
import { asks, InfoAlert } from '@/components/dialogs';
import { useIsOpen, usePromiseState } from '@/components/hooks';
import {
  cashbackCardAutoTopupEntity,
  cashbackCardCustomerEntity,
  useTrackCashbackAutoTopupDetailsActiveClicked,
  useTrackCashbackAutoTopupDetailsDeleteClicked,
} from '../../analytics';
import { AUTO_TOP_UP_STATUS } from '../../constants';
import { CashbackRoutes } from '../../routeNames';

type Change = TypedDocumentNode<unknown, { autoTopupId: string }>;
type Result = { refetch: () => Promise<{ data?: { topUp?: { status: string } | null } | undefined }> };

type Options = {
  walletId: string;
  id: string;
  /** Its kind, for the events. */
  type: string;
  status: CbcAutoTopupStatus | undefined;
  result: Result;
  changes: Record<'enable' | 'disable' | 'cancel', Change>;
  /** What is asked before it is cancelled. */
  question: string;
};

/** Pausing, resuming and cancelling. The display follows the server, one change at a time. */
export function useTopUpDetails({ walletId, id, type, status, result, changes, question }: Options) {
  const { popTo } = useNavigation();
  const isOpen = useIsOpen();
  const trackActive = useTrackCashbackAutoTopupDetailsActiveClicked();
  const trackDelete = useTrackCashbackAutoTopupDetailsDeleteClicked();
  const about = {
    contexts: [
      cashbackCardCustomerEntity({ wallet_id: walletId }),
      cashbackCardAutoTopupEntity({ auto_topup_type: type }),
    ],
  };

  /** Whether the top-up is as it was wanted in the end. The server is asked if the answer was lost. */
  async function change(action: keyof typeof changes, wanted: string) {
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
      const { data } = await result.refetch().catch(() => ({ data: undefined }));
      if (data?.topUp?.status === wanted) return true;
      void InfoAlert("Oops, something's gone wrong. Please try again later.");
      return false;
    }
  }

  const isEnabled = status === AUTO_TOP_UP_STATUS.ENABLED;
  const [toggle, isChanging] = usePromiseState(async () => {
    trackActive({}, about);
    await (isEnabled
      ? change('disable', AUTO_TOP_UP_STATUS.DISABLED)
      : change('enable', AUTO_TOP_UP_STATUS.ENABLED));
  });
  const [cancel, isCancelling] = usePromiseState(async () => {
    trackDelete({}, about);
    const isCancelled = await change('cancel', AUTO_TOP_UP_STATUS.CANCELLED);
    if (isCancelled && isOpen.current) popTo(CashbackRoutes.AutoTopUp, { walletId });
  });
  return {
    isEnabled,
    isChanging,
    isCancelling,
    toggle: () => void (isCancelling || toggle()),
    async cancel() {
      if (!isChanging && (await asks('Are you sure?', question, 'Yes', 'No'))) await cancel();
    },
  };
}
