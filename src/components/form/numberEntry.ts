import { removeNotNumbers } from '@/components/formatters';

/**
 * A field for a number of so many digits. What is pasted or added at the end loses every other sign first, and what is
 * too long after that. One sign typed or deleted inside changes nothing else, since the caret would jump to the end:
 * the others move when the customer leaves the field.
 */
export const numberEntry = (length: number, format = (digits: string) => digits) => ({
  edit(before: string, text: string) {
    const isAtEnd = text.startsWith(before) || before.startsWith(text);
    const isOneSign = Math.abs(text.length - before.length) === 1;
    if (isOneSign && !isAtEnd) return text.replace(/[^\d-]/g, '');
    return format(removeNotNumbers(text).slice(0, length));
  },
  leave(text: string) {
    const digits = removeNotNumbers(text);
    return digits.length > length ? digits : format(digits);
  },
});
