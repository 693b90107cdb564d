import type { CbcCardHolderInput } from '@/core/graphql/schema.generated';
import { readUkTime, ukTime } from '@/components/formatters/ukTime';
import { formatUkDate } from '@/components/formatters';
import type { CbcAccountInformationQuery, CreateServiceOrderMutationVariables } from './signup.generated';

type Information = NonNullable<CbcAccountInformationQuery['cbcAccountInformation']>;
export type AccountHolder = NonNullable<Information['accountHolders']>[number];

/** A future cardholder, as the forms hold them. */
export type CardHolder = {
  firstName: string;
  lastName: string;
  /** As DD/MM/YYYY. */
  dateOfBirth: string;
  mobile: string;
  email: string;
};

export const NOBODY: CardHolder = { firstName: '', lastName: '', dateOfBirth: '', mobile: '', email: '' };

export const prepareAccountHolderInput = ({
  firstName,
  lastName,
  dateOfBirth,
  mobile,
  email,
}: AccountHolder): CardHolder => ({
  firstName,
  lastName,
  dateOfBirth: formatUkDate(dateOfBirth, 'DD/MM/YYYY'),
  mobile: mobile ?? '',
  email: email ?? '',
});

/**
 * Leaves out the account's contact details. The codes for an additional cardholder's payments have to go to their own
 * phone.
 */
export const resetAdditionalAccountHolder = (holder: AccountHolder): CardHolder => ({
  ...prepareAccountHolderInput(holder),
  mobile: '',
  email: '',
});

export const fullName = ({
  title,
  firstName,
  lastName,
}: Pick<AccountHolder, 'firstName' | 'lastName'> & { title?: string | null }) =>
  [title, firstName, lastName].filter(Boolean).join(' ');

/**
 * A name in the characters that the card's issuer accepts. Phones write O’Brien with a typographic apostrophe, and some
 * keyboards write é as two characters.
 */
const plainName = (name: string) => name.trim().normalize().replace(/[’ʼ]/g, "'").replaceAll('‐', '-');

const nameOf = ({ firstName, lastName }: CardHolder) =>
  `${plainName(firstName)} ${plainName(lastName)}`.toLocaleLowerCase();

/** Whether two cardholders have the same name and date of birth. Each person gets one card. */
export const isSamePerson = (one: CardHolder, other: CardHolder) =>
  one.dateOfBirth === other.dateOfBirth && nameOf(one) === nameOf(other);

/** The start of the day in the UK, whatever the phone's time zone. */
const startOfDay = (date: string) =>
  ukTime(readUkTime(date.split('/').toReversed().join('-'))).format('YYYY-MM-DDTHH:mm:ss.SSSZ');

const prepareCardHolder = (
  { firstName, lastName, dateOfBirth, mobile, email }: CardHolder,
  isMainCardHolder: boolean,
): CbcCardHolderInput => ({
  dateOfBirth: startOfDay(dateOfBirth),
  email: email.trim(),
  firstName: plainName(firstName),
  isMainCardHolder,
  lastName: plainName(lastName),
  mobile: mobile.trim(),
});

export const prepareData = (
  main: CardHolder,
  additional: CardHolder | undefined,
): CreateServiceOrderMutationVariables => ({
  cardHolders: [prepareCardHolder(main, true), ...(additional ? [prepareCardHolder(additional, false)] : [])],
  source: { source: 'MobileApp' },
});
