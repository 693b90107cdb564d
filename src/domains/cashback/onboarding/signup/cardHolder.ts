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
  /** The name and date of birth are the account's. Nobody has typed them. */
  isOnAccount?: boolean;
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
  isOnAccount: true,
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

/** The account's dates begin at midnight in UTC, and typed ones at midnight in the UK. Both are sent in UK time. */
const writeDateOfBirth = ({ dateOfBirth, isOnAccount }: CardHolder) => {
  const day = dateOfBirth.split('/').toReversed().join('-');
  return ukTime(isOnAccount ? Date.parse(day) : readUkTime(day)).format('YYYY-MM-DDTHH:mm:ss.SSSZ');
};

const prepareCardHolder = (holder: CardHolder, isMainCardHolder: boolean): CbcCardHolderInput => ({
  dateOfBirth: writeDateOfBirth(holder),
  email: holder.email.trim(),
  firstName: plainName(holder.firstName),
  isMainCardHolder,
  lastName: plainName(holder.lastName),
  mobile: holder.mobile.trim(),
});

export const prepareData = (
  main: CardHolder,
  additional: CardHolder | undefined,
): CreateServiceOrderMutationVariables => ({
  cardHolders: [prepareCardHolder(main, true), ...(additional ? [prepareCardHolder(additional, false)] : [])],
  source: { source: 'MobileApp' },
});
