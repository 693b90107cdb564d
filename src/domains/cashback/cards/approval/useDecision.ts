import { useState } from 'react';
import { captureException } from '@/core/crash';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { client } from '@/core/graphql/client';
import { useNavigation } from '@/core/navigation';
import { useBiometricsPrompt } from '@/auth/lock/devicePrompt';
import { InfoAlert } from '@/components/dialogs';
import { usePromiseState, type useLeadOn } from '@/components/hooks';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import {
  CbcApproveChallengeDocument,
  CbcRejectTransactionDocument,
  type GetChallengeQuery,
} from './challenge.generated';
import { ErrorType } from './errorDetails';
import { openShop } from './openShop';
import { hasNotFoundError, type Challenge } from './useChallenge';

export type Action = 'accept' | 'decline';

const context = { withCastleToken: true };
const messages = { accept: 'Approve payment', decline: 'Decline payment' };
const failures = { accept: ErrorType.UNABLE_TO_APPROVE, decline: ErrorType.UNABLE_TO_DECLINE };

/** Sends the decision. Resolves to the shop's address, if the customer can return there. */
async function send(action: Action, transactionToken: string) {
  const variables = { transactionToken };
  if (action === 'accept') {
    const { data } = await client.mutate({ mutation: CbcApproveChallengeDocument, variables, context });
    if (!data?.cbcApproveChallenge) throw new Error('Error authorising payment');
    return data.cbcApproveChallenge.redirectAppUrl;
  }
  const { data } = await client.mutate({ mutation: CbcRejectTransactionDocument, variables, context });
  if (!data?.cbcRejectTransaction) throw new Error('Error declining payment');
  return undefined;
}

type Options = {
  challenge: Challenge;
  /** Fetches the challenge again. Rejects if that fails. */
  refetch: () => Promise<{ data?: GetChallengeQuery }>;
  walletId: string;
  /** Comes from the screen, since the calling component may unmount before the response arrives. */
  leadOn: ReturnType<typeof useLeadOn>;
  /** The customer is making the payment in this app, on the screen beneath. */
  isInFront: boolean;
};

/**
 * Approves or declines a payment after the phone's unlock prompt. If the phone has no screen lock, the account password
 * is needed.
 */
export function useDecision({ challenge, refetch, walletId, leadOn, isInFront }: Options) {
  const { navigate, pop } = useNavigation();
  const biometricsPrompt = useBiometricsPrompt();
  const canReturnToShop = useBooleanFlagValue(FeatureId.CASHBACK_3DS_REDIRECT, false);
  const [passwordFor, setPasswordFor] = useState<Action>();
  const told = { merchantName: challenge.merchantName, amount: challenge.amount };

  /**
   * Whether the payment was settled elsewhere, or only the response to this decision was lost. The screen shows a
   * settled payment by itself.
   */
  const isSettled = () => refetch().then(({ data }) => !data?.challenge?.token, hasNotFoundError);

  const [decide, isDeciding] = usePromiseState(async (action: Action) => {
    setPasswordFor(undefined);
    try {
      const shop = await send(action, challenge.token);
      leadOn(async () => {
        // Closes the challenge, so that going back doesn't lead to it.
        pop();
        if (!isInFront) navigate(WalletRoutes.WalletDetails, { walletId });
        if (action === 'decline')
          navigate(CardsRoutes.AuthorisePaymentDeclined, { challenge: told, walletId });
        else if (isInFront || !canReturnToShop || !shop || !(await openShop(shop))) {
          navigate(CardsRoutes.AuthorisePaymentAccepted, { challenge: told, walletId });
        }
      });
    } catch (error) {
      if (await isSettled()) return;
      captureException(error, {
        tags: { namespace: 'cashback' },
        contexts: { extra: { action, walletId } },
      });
      leadOn(() => navigate(CardsRoutes.AuthorisePaymentError, { type: failures[action], walletId }));
    }
  });

  const [ask, isAsking] = usePromiseState(async (action: Action) => {
    const { success } = await biometricsPrompt({
      promptMessage: messages[action],
      onFailed: () => void InfoAlert('Authentication failed', 'Please try again'),
      onError: () => setPasswordFor(action),
    });
    if (success) await decide(action);
  });

  return {
    authenticating: isAsking || isDeciding,
    approve: () => void ask('accept'),
    decline: () => void ask('decline'),
    passwordFor,
    decide,
    cancelPassword: () => setPasswordFor(undefined),
    getHelp: () => navigate(CardsRoutes.AuthorisePaymentHelp, { challenge: told, walletId }),
  };
}
