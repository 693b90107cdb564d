import { useState } from 'react';
import { client } from '@/core/graphql/client';
import { isRefused } from '@/core/graphql/isRefused';
import { useNavigation } from '@/core/navigation';
import { useLeadOn, usePromiseState } from '@/components/hooks';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { CASHBACK_CARD_STATUS } from '../../shared/constants';
import { useTrackCashbackCardActivated, useTrackCashbackCardActivationClicked } from '../analytics';
import { CbcCardDocument } from '../card.generated';
import { activatedV3CardExists, cardsToActivateWithWalletId } from '../cardRules';
import { CardsRoutes } from '../routeNames';
import { CbcActivateCardDocument, type GetCbcWalletsForActivationQuery } from './activation.generated';

export type Wallets = NonNullable<GetCbcWalletsForActivationQuery['wallets']>;

const NO_CODE = '000000';
const context = { withCastleToken: true };

/**
 * Activates a card. Resolves to the problem, if there was one. After a lost response it checks the card's status, since
 * an active card doesn't accept its code again.
 */
async function tryToActivate(cardID: string, activationCode: string) {
  try {
    const variables = { cardID, activationCode };
    const { data } = await client.mutate({ mutation: CbcActivateCardDocument, variables, context });
    if (data?.card) return undefined;
  } catch (error) {
    if (isRefused(error)) return 'code';
  }
  const { data } = await client
    .query({ query: CbcCardDocument, variables: { cardId: cardID }, fetchPolicy: 'network-only', context })
    .catch(() => ({ data: undefined }));
  return data?.card?.status === CASHBACK_CARD_STATUS.ACTIVE ? undefined : 'connection';
}

const byLast4Digits = (a: { card: { last4Digits: string } }, b: typeof a) =>
  a.card.last4Digits.localeCompare(b.card.last4Digits);

export function useCardActivation(wallets: Wallets, cardIdToActivate?: string) {
  const { navigate } = useNavigation();
  const candidates = cardsToActivateWithWalletId(wallets).sort(byLast4Digits);
  const [selectedId, select] = useState(cardIdToActivate);
  const selected = candidates.find(({ card }) => card.id === selectedId);
  const [isChosen, setChosen] = useState(selected !== undefined);
  const [code, setCode] = useState(NO_CODE);
  const [problem, setProblem] = useState<'code' | 'connection'>();

  const trackClicked = useTrackCashbackCardActivationClicked();
  const trackActivated = useTrackCashbackCardActivated();

  const leadOn = useLeadOn();
  const [activate, isActivating] = usePromiseState(async () => {
    if (!selected) return;
    const { walletId, card } = selected;
    const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
    const secondaryToActivate = candidates.length > 1;
    trackClicked({ card_id: card.id }, about);
    const failure = await tryToActivate(card.id, code);
    setProblem(failure);
    if (failure) return;
    trackActivated({ card_id: card.id }, about);
    leadOn(() => navigate(CardsRoutes.ActivationSuccess, { walletId, cardId: card.id, secondaryToActivate }));
    // Resets this screen for the next card.
    select(undefined);
    setChosen(false);
    setCode(NO_CODE);
  });

  return {
    candidates,
    selected,
    select,
    isChoosing: !isChosen || !selected,
    choose: () => setChosen(true),
    code,
    changeCode(changed: string) {
      setCode(changed);
      setProblem(undefined);
    },
    problem,
    isFirstCard: !activatedV3CardExists(wallets),
    activate,
    isActivating,
  };
}
