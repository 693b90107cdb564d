import { useEffect, useState } from 'react';
import { client } from '@/app/graphql/client';
import { googleWallet } from '@/app/platform/phone-wallets';
import { biometricsPrompt } from '@/auth/lock/devicePrompt';
import { InfoAlert } from '@/components/dialogs';
import { usePromiseState } from '@/components/hooks';
import {
  useTrackCashbackGoogleWalletVerificationCancelButtonClicked,
  useTrackCashbackGoogleWalletVerificationConfirmAddButtonClicked,
} from '../../analytics';
import type { ValueOf } from '../../constants';
import type { PhoneWalletCard } from '../../types';
import { reportWalletFailure, withCardData } from '../cardData';
import { needsVerification } from '../google/tokenStatus';
import { CbcCardByIssuerTokenIdForDigitalProviderDocument } from './activation.generated';
import { decodeTokenData } from './decodeTokenData';

export const Status = {
  loading: 'LOADING',
  ready: 'READY',
  alreadyAdded: 'ALREADY_ADDED',
  failure: 'FAILURE',
  success: 'SUCCESS',
  cancelled: 'CANCELLED',
} as const;
type Status = ValueOf<typeof Status>;

const noSecret = { withoutSecret: 'Could not generate card secret for card' };

/** The card behind the wallet's token. */
async function findCard(token: string | undefined): Promise<PhoneWalletCard> {
  if (!token) throw new Error('No Google Wallet token');
  const issuerTokenId = decodeTokenData(token)?.tokenUniqueReference;
  if (!issuerTokenId) throw new Error('Invalid issuer token identifier');
  const { data } = await client.query({
    query: CbcCardByIssuerTokenIdForDigitalProviderDocument,
    variables: { issuerTokenId },
    context: { withCastleToken: true },
  });
  if (!data?.card) throw new Error('Could not find card to provision');
  return data.card;
}

function fail(error: unknown): Status {
  reportWalletFailure(error);
  return Status.failure;
}

type Request = { status: Status; card?: PhoneWalletCard };

async function findRequest(token: string | undefined): Promise<Request> {
  try {
    const card = await findCard(token);
    await googleWallet.initializeProvisioning();
    const walletToken = await withCardData(card, googleWallet.checkGoogleWalletForCardToken, noSecret);
    if (!walletToken) throw new Error('Google Wallet has no token for the card');
    return { card, status: needsVerification(walletToken) ? Status.ready : Status.alreadyAdded };
  } catch (error) {
    return { status: fail(error) };
  }
}

async function activate(card: PhoneWalletCard): Promise<Status> {
  try {
    const code = await withCardData(card, googleWallet.getGoogleWalletActivationCode, noSecret);
    await googleWallet.activateGoogleWalletCard(code);
    return Status.success;
  } catch (error) {
    return fail(error);
  }
}

/** Says whether the phone knows the customer, and what follows if it doesn't. */
async function askForCustomer(): Promise<Status | undefined> {
  let next: Status = Status.ready;
  const sayFailed = () => void InfoAlert('Error', 'Could not authenticate. Please try again.');
  const { success } = await biometricsPrompt({
    onCancel: () => {
      next = Status.cancelled;
    },
    onFailed: sayFailed,
    onError: sayFailed,
  });
  return success ? undefined : next;
}

/** Activates the card that Google Wallet asks about, once the customer agrees and the phone knows them. */
export function useGoogleWalletActivation(token: string | undefined) {
  const [status, setStatus] = useState<Status>(Status.loading);
  const [card, setCard] = useState<PhoneWalletCard>();
  const trackAccepted = useTrackCashbackGoogleWalletVerificationConfirmAddButtonClicked();
  const trackCancelled = useTrackCashbackGoogleWalletVerificationCancelButtonClicked();

  useEffect(() => {
    let isOver = false;
    void findRequest(token).then((request) => {
      if (isOver) return;
      setCard(request.card);
      setStatus(request.status);
    });
    return () => {
      isOver = true;
    };
  }, [token]);

  const [accept] = usePromiseState(async (accepted: PhoneWalletCard) => {
    trackAccepted();
    setStatus(Status.loading);
    setStatus((await askForCustomer()) ?? (await activate(accepted)));
  });

  const cancel = () => {
    trackCancelled();
    setStatus(Status.cancelled);
  };

  return { status, card, accept: (accepted: PhoneWalletCard) => void accept(accepted), cancel };
}
