import { captureException } from '@/core/crash';
import { confirmed, moveMoney } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { RootNavigation } from '@/core/navigation';
import { defineAction, sayUnconfirmed } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { CardsRoutes } from '../routeNames';
import {
  CbcApproveChallengeDocument,
  CbcRejectTransactionDocument,
  GetChallengeDocument,
} from './challenge.generated';
import { ErrorType, getErrorDetails } from './errorDetails';
import { hasNotFoundError, type Challenge } from './useChallenge';

export type Choice = 'accept' | 'decline';
type Decision = { choice: Choice; challenge: Challenge; walletId: string };

type Result = {
  /** The address of the shop, if the customer can return there. */
  shop?: string | null;
  /** The payment was settled elsewhere, or only the response to this decision was lost. */
  isSettled?: true;
};

const failures = { accept: ErrorType.UNABLE_TO_APPROVE, decline: ErrorType.UNABLE_TO_DECLINE };
export const failureOf = (choice: Choice, status: string) =>
  status === 'refused' ? failures[choice] : ErrorType.UNKNOWN;

const context = { withCastleToken: true };

/** The help says that the payment needs an approval. The customer can open it while the decision is being sent. */
function closeHelp() {
  if (RootNavigation.getCurrentRoute()?.name === CardsRoutes.AuthorisePaymentHelp) RootNavigation.goBack();
}

/** Approves or declines an online payment. Its subject is the challenge's token. */
export const paymentDecision = defineAction<Decision, Result>({
  async send({ choice, challenge }) {
    const variables = { transactionToken: challenge.token };
    if (choice === 'accept') {
      const mutation = CbcApproveChallengeDocument;
      const { data } = await moveMoney(() => client.mutate({ mutation, variables, context }));
      return { shop: confirmed(data?.cbcApproveChallenge, 'Error authorising payment').redirectAppUrl };
    }
    const { data } = await client.mutate({ mutation: CbcRejectTransactionDocument, variables, context });
    confirmed(data?.cbcRejectTransaction, 'Error declining payment');
    return {};
  },
  async check({ challenge: { token } }) {
    const isSettled = await client
      .query({ query: GetChallengeDocument, variables: { token }, fetchPolicy: 'no-cache', context })
      .then(({ data }) => data !== undefined && !data.challenge?.token, hasNotFoundError);
    return isSettled ? { isSettled } : undefined;
  },
  onDone: closeHelp,
  onFailed(error, { choice, walletId }) {
    closeHelp();
    captureException(error, {
      tags: { namespace: 'cashback' },
      contexts: { extra: { action: choice, walletId } },
    });
  },
  // The customer may have opened the next payment meanwhile.
  onUntold(outcome) {
    const { choice, challenge } = outcome.input;
    const payment = `${challenge.amount} at ${challenge.merchantName}`;
    if (outcome.status === 'unconfirmed') void sayUnconfirmed(`your answer about ${payment} arrived`);
    else if (outcome.status === 'refused') void InfoAlert(getErrorDetails(failures[choice]).title, payment);
    else if (outcome.result.isSettled) void InfoAlert('This payment no longer needs your approval', payment);
    else void InfoAlert(choice === 'accept' ? 'Payment approved' : 'Payment declined', payment);
  },
});
