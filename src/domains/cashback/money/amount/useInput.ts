import { useState } from 'react';
import { getAmountOnly } from '@/components/formatters';
import { editDisplayValue, getDisplayValue } from './getDisplayValue';

type Options = { initialValue?: string; onChange?: (amount: string) => void };

/**
 * The state of a field for pounds. It calls `onChange` without a delay, so that a form submits the amount on the
 * screen.
 */
export function useInput({ initialValue, onChange }: Options) {
  const [displayValue, setDisplayValue] = useState(() =>
    Number(getAmountOnly(initialValue)) === 0 ? '' : getDisplayValue(initialValue),
  );
  const [dirty, setDirty] = useState(false);
  return {
    displayValue,
    dirty,
    onChangeText(text: string) {
      const shown = editDisplayValue(displayValue, text);
      setDisplayValue(shown);
      setDirty(true);
      onChange?.(getAmountOnly(shown));
    },
  };
}
