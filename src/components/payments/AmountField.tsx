import { useState, type ComponentProps } from 'react';
import { getAmountOnly } from '@/components/formatters';
import { TextInput } from '@/design-system/first';

/** A comma that at most two digits follow. Once a third one follows, it separates thousands. */
const DECIMAL_COMMA = /^[^.,]*,\d{0,2}\D*$/;

/** Turns a decimal comma into a point, since a German keypad has no point, and drops the commas of thousands. */
const readCommas = (text: string) =>
  DECIMAL_COMMA.test(text) ? text.replace(',', '.') : text.replaceAll(',', '');

/** Formats an amount for the display, such as with the commas of thousands. */
type Format = (amount: string) => string;

/** The digits and points of an amount as a customer types it. */
export const readAmount = (text: string, format: Format = String) => getAmountOnly(format(readCommas(text)));

type Entry = {
  /** In pounds, with digits and points only. */
  value: string;
  /** Called with each typed digit, so that a form submits the amount that the customer sees. */
  onChange: (amount: string) => void;
  format?: Format;
};

/** The text of a field for an amount in pounds. */
export function useAmountEntry({ value, onChange, format = String }: Entry) {
  /** A text with a comma whose meaning the next digit may change. The field shows it as it was typed. */
  const [open, setOpen] = useState('');
  const isOpen = open !== '' && readAmount(open, format) === value;
  const shown = isOpen ? open : format(value);
  return {
    keyboardType: 'decimal-pad' as const,
    value: shown,
    onChangeText(text: string) {
      const hasThousands = !isOpen && shown.includes(',');
      const typed = hasThousands ? text.replaceAll(',', '') : text;
      setOpen(DECIMAL_COMMA.test(typed) ? typed.replace(/[^\d,]/g, '') : '');
      onChange(readAmount(typed, format));
    },
    onBlur: () => setOpen(''),
  };
}

type Props = Entry & Omit<ComponentProps<typeof TextInput>, keyof Entry>;

/** A text field for an amount in pounds. */
export function AmountField({ value, onChange, format, onBlur, ...field }: Props) {
  const entry = useAmountEntry({ value, onChange, format });
  return (
    <TextInput
      placeholder="0.00"
      {...field}
      {...entry}
      onBlur={(event) => {
        entry.onBlur();
        onBlur?.(event);
      }}
    />
  );
}
