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

/** The id of the choice for a person who isn't on the account. */
export const SOMEONE_ELSE = 'new';

/** The people who get cards. The choices are kept while the customer moves between the steps. */
export function useCardHolders(accountHolders: readonly AccountHolder[]) {
  const [mainId, setMainId] = useState<string>();
  const [additionalRequired, setAdditionalRequired] = useState<boolean>();
  const [chosenId, setChosenId] = useState<string>();
  const form = useSchemaForm(cardHolderValidation, NOBODY);

  const mainHolder =
    accountHolders.length === 1 ? accountHolders[0] : accountHolders.find(({ id }) => id === mainId);
  const main = mainHolder && prepareAccountHolderInput(mainHolder);
  const others = accountHolders.filter(({ id }) => id !== mainHolder?.id);
  // Without other account holders, the form for someone else is the only choice.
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
    /** The account has all details that the main cardholder's card needs. */
    hasMain,
    chooseMain,
    additionalRequired,
    setAdditionalRequired,
    others,
    additionalId,
    chooseAdditional,
    form,
    /** The account has the chosen person's name and a valid date of birth. */
    isAdditionalKnown: personValidation.safeParse(entries).success,
    isMainAgain,
    hasAdditional,
    additional: additionalRequired ? { ...entries, isOnAccount: additionalId !== SOMEONE_ELSE } : undefined,
    /** The details of all cardholders are complete. */
    isComplete: hasMain && (additionalRequired === false || (additionalRequired === true && hasAdditional)),
    startAgain: () => {
      setMainId(undefined);
      setAdditionalRequired(undefined);
      chooseAdditional(undefined);
    },
  };
}

export type CardHolders = ReturnType<typeof useCardHolders>;
