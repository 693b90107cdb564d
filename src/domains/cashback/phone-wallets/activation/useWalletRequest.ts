import { useEffect, useEffectEvent, useState } from 'react';
import { usePromiseState } from '@/components/hooks';
import { reportWalletFailure } from '../cardData';
import type { PhoneWalletCard } from '../types';

export const Status = {
  loading: 'loading',
  /** There is no card to activate. */
  notRequired: 'notRequired',
  ready: 'ready',
  alreadyAdded: 'alreadyAdded',
  failure: 'failure',
  success: 'success',
  cancelled: 'cancelled',
} as const;
export type Status = (typeof Status)[keyof typeof Status];

/** The request of a phone's wallet to activate a card. */
export type Request = {
  status: Status;
  /** The card to activate. */
  card?: PhoneWalletCard;
  /** Activates the card. Resolves to the new status. */
  activate?: () => Promise<Status>;
};

export type Activation = {
  status: Status;
  card?: PhoneWalletCard;
  accept: () => void;
  cancel: () => void;
};

const fail = (error: unknown): Request => {
  reportWalletFailure(error);
  return { status: Status.failure };
};

/** Finds the card that the wallet wants to activate, and activates it once the customer agrees. */
export function useWalletRequest(findRequest: () => Promise<Request>): Activation {
  const [request, setRequest] = useState<Request>({ status: Status.loading });
  const find = useEffectEvent(findRequest);
  useEffect(() => {
    let isOver = false;
    void find()
      .catch(fail)
      .then((found) => {
        if (!isOver) setRequest(found);
      });
    return () => {
      isOver = true;
    };
  }, []);

  const [accept] = usePromiseState(async () => {
    if (!request.activate) return;
    setRequest({ status: Status.loading });
    const outcome = await request.activate().then((status) => ({ ...request, status }), fail);
    setRequest(outcome);
  });

  return {
    status: request.status,
    card: request.card,
    accept: () => void accept(),
    cancel: () => setRequest({ status: Status.cancelled }),
  };
}
