import { z } from 'zod';
import { ukDay } from '@/components/formatters';
import { isValidPhoneNumber } from '@/components/formatters/formatPhoneNumber';
import { emailValidation } from '@/components/validation';

/** Letters and accents of any script, and the punctuation in names, with any kind of apostrophe. */
const NAME = /^[\p{L}\p{M}'’ʼ ,.\-‐]*$/u;

const PERSONAL_TITLES_REGEX =
  /^(?:Dr|Mr|Mrs|Ms|Esq|Hon|Mmes|Messrs|Msgr|Prof|Rev|Rt\. Hon|Sr|St|Jr)(?:[.\s]|$)/i;

const nameRule = (message: string) => z.string().trim().min(2, message).regex(NAME, message);

type Day = { day: number; month: number; year: number };

/** A number by which days can be compared. A year counts 10,000. */
const rank = ({ day, month, year }: Day) => year * 10_000 + month * 100 + day;

/** Parses DD/MM/YYYY. Undefined for a day that doesn't exist, such as the 31st of February. */
function dayOf(text: string): Day | undefined {
  const [, day, month, year] = (/^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? []).map(Number);
  if (!day || !month || !year) return undefined;
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCDate() === day && date.getUTCMonth() === month - 1 ? { day, month, year } : undefined;
}

/** The number of whole years since a day. */
const yearsSince = (day: Day) => Math.floor((rank(ukDay()) - rank(day)) / 10_000);

const TOO_YOUNG = 'You must be 18 to use a Cashback Card';

const dateOfBirthRule = z
  .string()
  .min(1, "Please enter the cardholder's date of birth")
  .refine((text) => {
    const day = dayOf(text);
    return day !== undefined && yearsSince(day) < 200;
  }, 'Please enter a valid date of birth')
  .refine((text) => {
    const day = dayOf(text);
    return day === undefined || yearsSince(day) >= 18;
  }, TOO_YOUNG);

const person = {
  firstName: nameRule('Please enter a valid first name').refine(
    (name) => !PERSONAL_TITLES_REGEX.test(name),
    "Please only enter a first name (don't include your title)",
  ),
  lastName: nameRule('Please enter a valid last name'),
  dateOfBirth: dateOfBirthRule,
};

/** A person's name and date of birth, without their contact details. */
export const personValidation = z.object(person);

export const cardHolderValidation = z.object({
  ...person,
  mobile: z.string().refine(isValidPhoneNumber, 'Please enter a valid mobile number.'),
  email: emailValidation,
});

/** Whether the age is the only problem with a person's details. */
export const isTooYoung = (holder: object) =>
  personValidation.safeParse(holder).error?.issues.every(({ message }) => message === TOO_YOUNG) ?? false;
