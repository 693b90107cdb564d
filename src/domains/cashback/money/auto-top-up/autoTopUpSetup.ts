/*
 * Creates a top-up on the server and can recognise it later in the wallet's list. `send` runs the
 * mutation for the kind and joins the returned id with the order to form a list row. `check`
 * builds the same row without an id and looks for a match that wasn't listed before. This depends
 * on `listed`, which the caller has to record before the first attempt.
 */
import { captureException } from '@/core/crash';
import { confirmed, once } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, sayUnconfirmed } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import {
  CbcCreateLowBalanceTopupDocument,
  CbcCreateScheduledTopupDocument,
  GetCbcScheduledTopUpsDocument,
  type GetCbcScheduledTopUpsQuery,
} from './autoTopUp.generated';
import { LOW_BALANCE, type Kind } from './kinds';
import type { TopUp } from './TopUpRows';
import type { AutoTopUpOrder } from './useTopUpForm';

type Setup = {
  walletId: string;
  kind: Kind;
  order: AutoTopUpOrder;
  /** The ids of the wallet's top-ups before. Undefined if the app doesn't know them. */
  listed?: string[];
};

async function create({ walletId, kind, order }: Setup, key: string) {
  // An order has either a threshold or a day. The zeros only satisfy the types, as each branch
  // below sends just the field that fits its kind.
  const { amountInPence, threshold = 0, dayNumber = 0 } = order;
  // The card's id serves as the payment token. After the bank's check, `useAutoTopUp` replaces it
  // with the token from that check.
  const shared = { walletId, amountInPence, paymentMethodToken: order.card.id };
  const options = once({ withCastleToken: true }, key);
  const { data } =
    kind === LOW_BALANCE
      ? await client.mutate({
          mutation: CbcCreateLowBalanceTopupDocument,
          variables: { input: { ...shared, threshold } },
          ...options,
        })
      : await client.mutate({
          mutation: CbcCreateScheduledTopupDocument,
          variables: { input: { ...shared, type: kind, dayNumber } },
          ...options,
        });
  return confirmed(data?.topUp).id;
}

/** The top-up as the list of the wallet's top-ups has it. */
function toTopUp({ kind, order }: Setup, id: string): TopUp {
  const { amountInPence, threshold = 0, dayNumber = 0 } = order;
  // A new top-up is taken to be enabled, so `check` doesn't match a row that has been paused or
  // cancelled since.
  const shared = { id, amountInPence, status: AUTO_TOP_UP_STATUS.ENABLED };
  return kind === LOW_BALANCE ? { ...shared, threshold } : { ...shared, type: kind, dayNumber };
}

/**
 * Either list may be missing, for example before the data has loaded. The result is then shorter
 * or empty, but still an array.
 */
export const topUpsOf = (data: GetCbcScheduledTopUpsQuery | undefined): TopUp[] => [
  ...(data?.scheduledTopUps ?? []),
  ...(data?.lowBalanceTopUps ?? []),
];

export const reportAutoTopUpError = (error: unknown, walletId: string, kind: Kind) =>
  captureException(error, {
    tags: { namespace: 'cashback' },
    contexts: { extra: { walletId, autoTopUpType: kind === LOW_BALANCE ? 'BELOW BALANCE' : kind } },
  });

/**
 * The reload is only a courtesy to the list on screen. Its failure is swallowed so that it doesn't
 * surface as an unhandled rejection.
 */
const refreshList = () =>
  void client.refetchQueries({ include: [GetCbcScheduledTopUpsDocument] }).catch(() => {});

/** Sets up an automatic top-up, which moves money later. Its subject is the wallet's id. */
export const autoTopUpSetup = defineAction({
  send: async (setup: Setup, { key }) => toTopUp(setup, await create(setup, key)),
  /** Looks for the new row in the wallet's list. */
  async check(setup) {
    const { data } = await client.query({
      query: GetCbcScheduledTopUpsDocument,
      variables: { walletId: setup.walletId },
      fetchPolicy: 'network-only',
      context: { withCastleToken: true },
    });
    // The id is dropped because the server's id isn't known here. A weekly order of 5000 pence on
    // day 3 then matches only an enabled weekly row with that amount and that day.
    const { id: _, ...wanted } = toTopUp(setup, '');
    const isWanted = (topUp: TopUp) =>
      Object.entries(wanted).every(([name, value]) => topUp[name as keyof TopUp] === value);
    // Comparing with `false` matters: if `listed` is undefined, so is the left side, and no row
    // counts as new. Otherwise an older top-up with the same terms could pass for this one.
    return topUpsOf(data).find((topUp) => setup.listed?.includes(topUp.id) === false && isWanted(topUp));
  },
  onFailed(error, { walletId, kind }, status) {
    reportAutoTopUpError(error, walletId, kind);
    // Only a lost answer needs the message and the reload, since the top-up may exist by now.
    if (status !== 'unconfirmed') return;
    void sayUnconfirmed('your auto top up was saved');
    refreshList();
  },
  onUntold({ status }) {
    if (status === 'done') void InfoAlert('Auto top up saved!');
    if (status === 'refused') void InfoAlert('Your auto topup failed', 'Sorry, please try again later');
  },
});
