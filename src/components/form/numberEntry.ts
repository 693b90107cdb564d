import { removeNotNumbers } from '@/components/formatters';

/**
 * Edits the text of a field for a number of `length` digits, such as a sort code. Text that is pasted, or typed at
 * the end, loses everything but its first `length` digits. A single character typed or deleted further inside changes
 * nothing else, since the caret would jump to the end: `leave` formats the text when the customer leaves the field.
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
