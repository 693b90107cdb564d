/*
 * Holds the state of the activation screen: the chosen card, the typed code and the last problem.
 * The customer selects a candidate, confirms it with choose, then enters the code and calls
 * activate. Success opens the next screen and resets the state, while a failure only sets the
 * problem and keeps the code.
 */
import { useState } from 'react';
import { useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { activatedV3CardExists, cardsToActivateWithWalletId } from '../cardRules';
import { CardsRoutes } from '../routeNames';
import type { GetCbcWalletsForActivationQuery } from './activation.generated';
import { cardActivation } from './cardActivation';

export type Wallets = NonNullable<GetCbcWalletsForActivationQuery['wallets']>;

const NO_CODE = '000000';

const byLast4Digits = (a: { card: { last4Digits: string } }, b: typeof a) =>
  a.card.last4Digits.localeCompare(b.card.last4Digits);

export function useCardActivation(wallets: Wallets, cardIdToActivate?: string) {
  const { navigate } = useNavigation();
  const candidates = cardsToActivateWithWalletId(wallets).sort(byLast4Digits);
  const [selectedId, select] = useState(cardIdToActivate);
  // Looked up on each render, so it becomes undefined, and the screen returns to choosing, if the
  // card stops being a candidate.
  const selected = candidates.find(({ card }) => card.id === selectedId);
  // A preset card that can be activated skips the choice. An unknown id doesn't.
  const [isChosen, setChosen] = useState(selected !== undefined);
  const [code, setCode] = useState(NO_CODE);
  const [problem, setProblem] = useState<'code' | 'connection'>();

  const changeCode = (changed: string) => {
    setCode(changed);
    setProblem(undefined);
  };

  const { run, isRunning } = useAction(cardActivation, selectedId ?? '', {
    onDone(_, { walletId, cardId }) {
      // With two candidates this is true after the first activation, and with one it is false.
      const secondaryToActivate = candidates.some(({ card }) => card.id !== cardId);
      navigate(CardsRoutes.ActivationSuccess, { walletId, cardId, secondaryToActivate });
      // Resets this screen for the next card.
      select(undefined);
      setChosen(false);
      changeCode(NO_CODE);
    },
    // Only a refusal blames the code.
    onFailed: (_error, _activation, status) => setProblem(status === 'refused' ? 'code' : 'connection'),
  });

  return {
    candidates,
    selected,
    select,
    isChoosing: !isChosen || !selected,
    choose: () => setChosen(true),
    code,
    changeCode,
    problem,
    isFirstCard: !activatedV3CardExists(wallets),
    activate: () => selected && run({ walletId: selected.walletId, cardId: selected.card.id, code }),
    isActivating: isRunning,
  };
}
