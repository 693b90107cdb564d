/*
 * Changes the state of an existing top-up and works out whether the change took effect. `send`
 * picks the mutation by kind and action and returns the status from the server's answer. `check`
 * reads the top-up again and compares its status with the one that the action aims at. The other
 * two handlers report a failure and word the message about an outcome.
 */
import { captureException } from '@/core/crash';
import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { defineAction, tellOutcome } from '@/components/actions';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import {
  CbcCancelLowBalanceTopupDocument,
  CbcCancelScheduledTopupDocument,
  CbcDisableLowBalanceTopupDocument,
  CbcDisableScheduledTopupDocument,
  CbcEnableLowBalanceTopupDocument,
  CbcEnableScheduledTopupDocument,
  CbcGetLowBalanceTopupByIdDocument,
  CbcGetScheduledTopupByIdDocument,
} from './autoTopUp.generated';
import { LOW_BALANCE, type Kind } from './kinds';

type Change = { id: string; walletId: string; kind: Kind; action: 'enable' | 'disable' | 'cancel' };

const lowBalance = {
  enable: CbcEnableLowBalanceTopupDocument,
  disable: CbcDisableLowBalanceTopupDocument,
  cancel: CbcCancelLowBalanceTopupDocument,
  query: CbcGetLowBalanceTopupByIdDocument,
};
const scheduled = {
  enable: CbcEnableScheduledTopupDocument,
  disable: CbcDisableScheduledTopupDocument,
  cancel: CbcCancelScheduledTopupDocument,
  query: CbcGetScheduledTopupByIdDocument,
};
/**
 * Weekly and monthly top-ups share the scheduled requests. Only LOW_BALANCE has its own.
 */
const requestsOf = (kind: Kind) => (kind === LOW_BALANCE ? lowBalance : scheduled);

/**
 * The status that proves an action took effect. `check` compares the server's status with it.
 */
const wanted = {
  enable: AUTO_TOP_UP_STATUS.ENABLED,
  disable: AUTO_TOP_UP_STATUS.DISABLED,
  cancel: AUTO_TOP_UP_STATUS.CANCELLED,
};
const changed = { enable: 'switched on', disable: 'paused', cancel: 'cancelled' };

const context = { withCastleToken: true };

/** Pauses, resumes or cancels an automatic top-up. Its subject is the top-up's id, and its result the new status. */
export const autoTopUpChange = defineAction({
  async send({ id, kind, action }: Change) {
    const { data } = await client.mutate({
      mutation: requestsOf(kind)[action],
      variables: { autoTopupId: id },
      context,
    });
    return confirmed(data?.topUp).status;
  },
  /** A top-up that was cancelled elsewhere can't be changed any more. The customer sees that it is over. */
  async check({ id, kind, action }) {
    // Goes past the cache, which may still hold the status from before the change.
    const { data } = await client.query({
      query: requestsOf(kind).query,
      variables: { id },
      fetchPolicy: 'network-only',
      context,
    });
    const status = data?.topUp?.status;
    // For 'enable', ENABLED and CANCELLED both settle the matter and are returned, while DISABLED
    // gives undefined because the change isn't visible.
    return status === wanted[action] || status === AUTO_TOP_UP_STATUS.CANCELLED ? status : undefined;
  },
  onFailed(error, { id, walletId, action }) {
    captureException(error, {
      tags: { namespace: 'cashback' },
      contexts: { extra: { action, autoTopUpId: id, walletId } },
    });
  },
  onUntold(outcome) {
    // The result wins over the requested action: a pause that found the top-up already cancelled
    // is told as 'cancelled', not as 'paused'.
    const isCancelled = outcome.status === 'done' && outcome.result === AUTO_TOP_UP_STATUS.CANCELLED;
    tellOutcome(`your auto top up was ${changed[isCancelled ? 'cancel' : outcome.input.action]}`)(outcome);
  },
});
