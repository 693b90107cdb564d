import { useState } from 'react';
import { useSchemaForm } from '@/components/form';
import {
  isSamePerson,
  NOBODY,
  prepareAccountHolderInput,
  resetAdditionalAccountHolder,
  type AccountHolder,
} from './cardHolder';
import { cardHolderValidation, personValidation } from './validation';

/** Somebody who isn't on the account. */
export const SOMEONE_ELSE = 'new';

/** Who gets the cards. The choices last as long as the sign-up, whatever step is shown. */
export function useCardHolders(accountHolders: readonly AccountHolder[]) {
  const [mainId, setMainId] = useState<string>();
  const [additionalRequired, setAdditionalRequired] = useState<boolean>();
  const [chosenId, setChosenId] = useState<string>();
  const form = useSchemaForm(cardHolderValidation, NOBODY);

  const mainHolder =
    accountHolders.length === 1 ? accountHolders[0] : accountHolders.find(({ id }) => id === mainId);
  const main = mainHolder && prepareAccountHolderInput(mainHolder);
  const others = accountHolders.filter(({ id }) => id !== mainHolder?.id);
  // With nobody to choose from, somebody else it is.
  const additionalId = others.length === 0 ? SOMEONE_ELSE : chosenId;

  const entries = form.watch();
  const isMainAgain = main !== undefined && isSamePerson(main, entries);
  const hasMain = cardHolderValidation.safeParse(main).success;
  const hasAdditional = additionalId !== undefined && form.canSubmit && !isMainAgain;

  const chooseAdditional = (id: string | undefined) => {
    if (id !== undefined && id === additionalId) return;
    setChosenId(id);
    const holder = others.find((other) => other.id === id);
    form.reset(holder ? resetAdditionalAccountHolder(holder) : NOBODY);
  };
  const chooseMain = (id: string) => {
    setMainId(id);
    if (id === chosenId) chooseAdditional(undefined);
  };

  return {
    accountHolders,
    main,
    mainId: mainHolder?.id,
    /** The account knows all that a card needs. */
    hasMain,
    chooseMain,
    additionalRequired,
    setAdditionalRequired,
    others,
    additionalId,
    chooseAdditional,
    form,
    /** What the account says of the chosen one is enough. */
    isAdditionalKnown: personValidation.safeParse(entries).success,
    isMainAgain,
    hasAdditional,
    additional: additionalRequired ? entries : undefined,
    /** Everybody who gets a card is complete. */
    isComplete: hasMain && (additionalRequired === false || (additionalRequired === true && hasAdditional)),
    startAgain: () => {
      setMainId(undefined);
      setAdditionalRequired(undefined);
      chooseAdditional(undefined);
    },
  };
}

export type CardHolders = ReturnType<typeof useCardHolders>;
