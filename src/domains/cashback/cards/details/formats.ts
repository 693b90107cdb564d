import { secondsOfDate, ukDay } from '@/components/formatters';

/** Checks the last digit, which follows from the others by the Luhn formula. */
function isCardNumber(digits: string) {
  if (!/^\d+$/.test(digits)) return false;
  const sum = [...digits].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum > 0 && sum % 10 === 0;
}

/** Formats a card number in groups of four digits. Returns null if it isn't valid. */
export function formatCardNumber(text: string) {
  const digits = text.replace(/\s/g, '');
  return isCardNumber(digits) ? digits.match(/.{1,4}/g)!.join(' ') : null;
}

/** Reads the PIN from an ISO 9564 block of format 2: the format, the PIN's length, the PIN and the padding. */
export const extractPin = (block: string) => {
  const length = /^2([1-9])/.exec(block)?.[1];
  const pin = block.slice(2, 2 + Number(length));
  return length && pin.length === Number(length) ? pin : null;
};

/** MM/YY, as it stands on the card. */
export function formatExpiry(date: string | null) {
  if (!date) return '';
  const { month, year } = ukDay(secondsOfDate(date));
  return `${String(month).padStart(2, '0')}/${String(year).slice(-2)}`;
}
