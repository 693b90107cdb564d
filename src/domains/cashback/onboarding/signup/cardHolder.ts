import type { CbcCardHolderInput } from '@/core/graphql/schema.generated';
import { readUkTime, ukTime } from '@/components/formatters/ukTime';
import { formatUkDate } from '@/components/formatters';
import type { CbcAccountInformationQuery, CreateServiceOrderMutationVariables } from './signup.generated';

type Information = NonNullable<CbcAccountInformationQuery['cbcAccountInformation']>;
export type AccountHolder = NonNullable<Information['accountHolders']>[number];

/** Somebody who gets a card, as the forms hold them. */
export type CardHolder = {
  firstName: string;
  lastName: string;
  /** A day of the calendar, as DD/MM/YYYY. */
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

/** Codes for a second cardholder's payments go to their own phone, whatever the account knows. */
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

const nameOf = ({ firstName, lastName }: CardHolder) =>
  `${firstName.trim()} ${lastName.trim()}`.toLocaleLowerCase().replaceAll('’', "'");

/** The same name and birthday. Nobody gets two cards. */
export const isSamePerson = (one: CardHolder, other: CardHolder) =>
  one.dateOfBirth === other.dateOfBirth && nameOf(one) === nameOf(other);

/** The moment at which the day began in the UK, whatever clock the phone runs. */
const startOfDay = (date: string) =>
  ukTime(readUkTime(date.split('/').toReversed().join('-'))).format('YYYY-MM-DDTHH:mm:ss.SSSZ');

const prepareCardHolder = (
  { firstName, lastName, dateOfBirth, mobile, email }: CardHolder,
  isMainCardHolder: boolean,
): CbcCardHolderInput => ({
  dateOfBirth: startOfDay(dateOfBirth),
  email: email.trim(),
  firstName: firstName.trim(),
  isMainCardHolder,
  lastName: lastName.trim(),
  mobile: mobile.trim(),
});

export const prepareData = (
  main: CardHolder,
  additional: CardHolder | undefined,
): CreateServiceOrderMutationVariables => ({
  cardHolders: [prepareCardHolder(main, true), ...(additional ? [prepareCardHolder(additional, false)] : [])],
  source: { source: 'MobileApp' },
});
