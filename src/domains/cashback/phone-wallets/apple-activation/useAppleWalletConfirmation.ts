import { useEffect, useState } from 'react';
import { client } from '@/app/graphql/client';
import { appleWallet, type AppleWalletPass } from '@/app/platform/phone-wallets';
import { usePromiseState } from '@/components/hooks';
import {
  useTrackCashbackAppleWalletConfirmationAddCardButtonClicked,
  useTrackCashbackAppleWalletConfirmationCancelButtonClicked,
} from '../../analytics';
import type { ValueOf } from '../../constants';
import { useSetCashbackAppleWalletVerification } from '../../preferences';
import type { PhoneWalletCard } from '../../types';
import {
  findSecureElementPassesBySerialNumber,
  flattenCards,
  isSecureElementPassActivated,
  isSecureElementPassRequiresActivation,
} from '../apple/passes';
import { reportWalletFailure, withCardData } from '../cardData';
import { GetCbcWalletsForDigitalProviderDocument } from '../phoneWallets.generated';

export const AppleWalletConfirmationStatus = {
  loading: 'loading',
  /** No card waits for it here. */
  notRequired: 'notRequired',
  ready: 'ready',
  alreadyAdded: 'alreadyAdded',
  failure: 'failure',
  success: 'success',
  cancelled: 'cancelled',
} as const;
const Status = AppleWalletConfirmationStatus;
type Status = ValueOf<typeof Status>;

type Waiting = { card: PhoneWalletCard; pass: AppleWalletPass };
type Request = { status: Status; waiting?: Waiting };

function fail(error: unknown): Status {
  reportWalletFailure(error);
  return Status.failure;
}

/** Finds the wallet's pass and the card that it stands for. A watch has the same card under the same number. */
async function findRequest(serialNumber: string): Promise<Request> {
  if (!appleWallet.isAppleWalletLibraryAvailable()) return { status: Status.notRequired };
  const { data } = await client.query({ query: GetCbcWalletsForDigitalProviderDocument });
  const cards = flattenCards(data?.wallets);
  if (cards.length === 0) return { status: Status.notRequired };

  const onPhone = await appleWallet.getAppleWalletPasses();
  const onWatch = await appleWallet.getAppleWalletRemoteSecureElementPasses();
  const passes = findSecureElementPassesBySerialNumber([...onPhone, ...onWatch], serialNumber);
  const pass = passes.find(isSecureElementPassRequiresActivation);
  if (!pass) {
    return { status: passes.some(isSecureElementPassActivated) ? Status.alreadyAdded : Status.notRequired };
  }
  const card = cards.find(({ last4Digits }) => last4Digits === pass.primaryAccountNumberSuffix);
  return card?.providerId ? { status: Status.ready, waiting: { card, pass } } : { status: Status.failure };
}

async function activate({ card, pass }: Waiting): Promise<Status> {
  try {
    const data = await withCardData(card, appleWallet.getAppleWalletActivationData, {
      withoutSecret: 'Apple Pay card secret could not be generated',
    });
    const isActivated = await appleWallet.activateAppleWalletCard(pass, data);
    if (!isActivated) throw new Error('Apple Pay card activation failed');
    return Status.success;
  } catch (error) {
    return fail(error);
  }
}

/** Activates the card of a pass in Apple Wallet, which has sent the customer here. */
export function useAppleWalletConfirmation(serialNumber: string) {
  const [{ status, waiting }, setRequest] = useState<Request>({ status: Status.loading });
  const trackActivated = useTrackCashbackAppleWalletConfirmationAddCardButtonClicked();
  const trackCancelled = useTrackCashbackAppleWalletConfirmationCancelButtonClicked();

  const remember = useSetCashbackAppleWalletVerification();
  // Whoever says no here isn't asked about the same card again by the wallet's screen.
  useEffect(() => remember((known) => [...new Set([...known, serialNumber])]), [remember, serialNumber]);

  useEffect(() => {
    let isOver = false;
    void findRequest(serialNumber)
      .catch((error: unknown): Request => ({ status: fail(error) }))
      .then((request) => {
        if (!isOver) setRequest(request);
      });
    return () => {
      isOver = true;
    };
  }, [serialNumber]);

  const [accept, isActivating] = usePromiseState(async () => {
    if (!waiting) return;
    const outcome = await activate(waiting);
    if (outcome === Status.success) trackActivated();
    setRequest({ status: outcome });
  });

  return {
    status,
    card: waiting?.card,
    isActivating,
    accept: () => void accept(),
    cancel: () => {
      trackCancelled();
      setRequest({ status: Status.cancelled });
    },
  };
}
