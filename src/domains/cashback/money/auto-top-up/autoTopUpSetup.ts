import { defineAction } from '@/core/actions';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { InfoAlert } from '@/components/dialogs';
import { isClosed, isLeft, once } from '@/components/payments';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import { finishTransaction, transactionVariables, type AskCardBank } from '../three-d-secure/cardTransaction';
import {
  CbcCreateLowBalanceTopupDocument,
  CbcCreateScheduledTopupDocument,
  CbcVerifyNewPaymentMethodDocument,
  CbcVerifyPaymentMethodDocument,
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
  /** The ids of the wallet's earlier top-ups, if they are known. */
  earlierIds?: readonly string[];
  /** The data of the browser in which the bank checks the card, if it has to. */
  browser?: string;
  askBank?: AskCardBank;
};

/** The bank's check of the card failed, so no top-up was created. The reason is in `cause`. */
export class CardCheckError extends Refusal {}

/** The bank checks that the card is the customer's. Resolves to the token with which it pays from now on. */
async function checkCard({ walletId, order: { card }, browser = '' }: Setup, askBank: AskCardBank) {
  const variables = { ...transactionVariables(browser), walletId, cardFingerprint: card.fingerprint };
  try {
    const { data } = card.token
      ? await client.mutate({
          mutation: CbcVerifyNewPaymentMethodDocument,
          variables: { ...variables, externalPaymentMethodToken: card.token },
          ...once(),
        })
      : await client.mutate({
          mutation: CbcVerifyPaymentMethodDocument,
          variables: { ...variables, paymentMethodToken: card.id },
          ...once(),
        });
    return (await finishTransaction(data?.transaction, askBank)) ?? card.id;
  } catch (cause) {
    throw new CardCheckError('The card was not checked', { cause });
  }
}

async function create({ walletId, kind, order }: Setup, paymentMethodToken: string, key: string) {
  const { amountInPence, threshold = 0, dayNumber = 0 } = order;
  const shared = { walletId, amountInPence, paymentMethodToken };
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
  return data?.topUp?.id ?? '';
}

/** The top-up as the list of the wallet's top-ups has it. */
function toTopUp({ kind, order }: Setup, id: string): TopUp {
  const { amountInPence, threshold = 0, dayNumber = 0 } = order;
  const shared = { id, amountInPence, status: AUTO_TOP_UP_STATUS.ENABLED };
  return kind === LOW_BALANCE ? { ...shared, threshold } : { ...shared, type: kind, dayNumber };
}

export const topUpsOf = (data: GetCbcScheduledTopUpsQuery | undefined): TopUp[] => [
  ...(data?.scheduledTopUps ?? []),
  ...(data?.lowBalanceTopUps ?? []),
];

const isEqual = (one: TopUp, other: TopUp) =>
  Object.entries(one).every(([name, value]) => name === 'id' || value === other[name as keyof TopUp]);

export const reportAutoTopUpError = (error: unknown, walletId: string, kind: Kind) =>
  captureException(error, {
    tags: { namespace: 'cashback' },
    contexts: { extra: { walletId, autoTopUpType: kind === LOW_BALANCE ? 'BELOW BALANCE' : kind } },
  });

export const sayUnconfirmedTopUp = () =>
  InfoAlert(
    'Auto top up not confirmed',
    "We don't know yet whether your auto top up was saved. Please open your auto top ups again in a moment to check, before you set up another one.",
  );

/** Sets up an automatic top-up. Its subject is the wallet's id. */
export const autoTopUpSetup = defineAction({
  async send(setup: Setup, key) {
    const token = setup.askBank ? await checkCard(setup, setup.askBank) : setup.order.card.id;
    return toTopUp(setup, await create(setup, token, key));
  },
  async check(setup) {
    const { earlierIds } = setup;
    if (!earlierIds) return undefined;
    const { data } = await client.query({
      query: GetCbcScheduledTopUpsDocument,
      variables: { walletId: setup.walletId },
      fetchPolicy: 'network-only',
      context: { withCastleToken: true },
    });
    return topUpsOf(data).find(
      (topUp) => !earlierIds.includes(topUp.id) && isEqual(toTopUp(setup, ''), topUp),
    );
  },
  onFailed(error, { walletId, kind }, status) {
    const reason = error instanceof CardCheckError ? error.cause : error;
    if (!isLeft(reason)) reportAutoTopUpError(reason, walletId, kind);
    if (status === 'unknown') void sayUnconfirmedTopUp();
    // The form, which shows other failures, was closed too.
    else if (isClosed(reason)) {
      void InfoAlert(
        'Your auto top up was not set up',
        'The security check was interrupted. Please try again.',
      );
    }
  },
});
