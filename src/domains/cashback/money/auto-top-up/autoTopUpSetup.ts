import { defineLedger, definePayment, once } from '@/core/actions';
import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { Refusal } from '@/core/graphql/isRefused';
import { asks, InfoAlert } from '@/components/dialogs';
import { isClosed, isLeft } from '@/components/payments';
import { AUTO_TOP_UP_STATUS } from '../../shared/constants';
import { finishTransaction, transactionVariables, type CardBank } from '../three-d-secure/cardTransaction';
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
  /** The data of the browser in which the bank checks the card, if it has to. */
  browser?: string;
  bank?: CardBank;
};

/** The bank's check of the card failed, so no top-up was created. The reason is in `cause`. */
export class CardCheckError extends Refusal {}

/** The bank checks that the card is the customer's. Resolves to the setup with the token by which it pays from now on. */
async function checkCard(setup: Setup): Promise<Setup> {
  const { walletId, order, browser = '', bank } = setup;
  if (!bank) return setup;
  const { card } = order;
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
    const token = await finishTransaction(data?.transaction, bank);
    await bank.goOn();
    return { ...setup, order: { ...order, card: { ...card, id: token ?? card.id } } };
  } catch (cause) {
    throw new CardCheckError('The card was not checked', { cause });
  }
}

async function create({ walletId, kind, order }: Setup, key: string) {
  const { amountInPence, threshold = 0, dayNumber = 0 } = order;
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

export const askToSetUpAgain = () =>
  asks(
    'Set up again?',
    "We don't know yet whether your last auto top up was saved. If it was, this is another one.",
    'Set up again',
  );

const query = GetCbcScheduledTopUpsDocument;

/** The balance is the number of the wallet's automatic top-ups. */
const ledger = defineLedger({
  name: 'autoTopUps',
  readBalance(walletId) {
    const data = client.readQuery({ query, variables: { walletId } });
    return data ? topUpsOf(data).length : undefined;
  },
  async fetchBalance(walletId) {
    const context = { withCastleToken: true };
    const { data } = await client.query({
      query,
      variables: { walletId },
      fetchPolicy: 'network-only',
      context,
    });
    return data && topUpsOf(data).length;
  },
  // The list shows it.
  sayMade() {},
});

/** Sets up an automatic top-up, which moves money later. Its subject is the wallet's id. */
export const autoTopUpSetup = definePayment({
  ledger,
  sign: 1,
  prepare: checkCard,
  send: async (setup, key) => toTopUp(setup, await create(setup, key)),
  amountOf: () => 1,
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
