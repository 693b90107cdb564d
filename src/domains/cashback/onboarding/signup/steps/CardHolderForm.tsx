/*
 * Binds the text fields for an additional cardholder to the form that useCardHolders owns, so the
 * typed text lives there and not in these components. Each field names its successor in next, and
 * the chain crosses from one component into the other: the date of birth points to mobile, which
 * ContactFields renders.
 */
import { numberEntry, TextField } from '@/components/form';
import type { CardHolders } from '../useCardHolders';

type Props = { form: CardHolders['form'] };

const id = (field: string) => `signup-additional-cardholder-${field}`;

/**
 * Empty parts are dropped, so no slash trails behind an unfinished date: 0407 gives 04/07, and
 * 04071991 gives 04/07/1991.
 */
const writeDate = (digits: string) =>
  [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('/');
const digitsEntry = numberEntry(8, writeDate);

/** Formats the date as DD/MM/YYYY. It adds the zeros for customers who type 4/7/1991. */
const dateEntry = {
  ...digitsEntry,
  // Only growing text is padded, so deleting never inserts a zero. With just two groups in the
  // pattern, $10 reads as group 1 followed by a literal 0: typing the slash in 4/ gives 04, and
  // 04/7/ becomes 04/07.
  edit: (before: string, text: string) =>
    digitsEntry.edit(before, text.length > before.length ? text.replace(/(^|\/)(\d)\/$/, '$10$2') : text),
};

/** The fields for an additional cardholder's mobile number and email address. */
export const ContactFields = ({ form }: Props) => (
  <>
    <TextField
      form={form}
      name="mobile"
      next="email"
      testID={id('mobile')}
      label="Mobile number"
      hint="We will send security codes to this number when we need the additional cardholder to verify their identity. E.g. when shopping online."
      placeholder="07700 900123"
      keyboardType="phone-pad"
    />
    <TextField
      form={form}
      name="email"
      testID={id('email')}
      label="Email address"
      placeholder="name@example.com"
      keyboardType="email-address"
      autoCapitalize="none"
      returnKeyType="done"
    />
  </>
);

/** The fields for an additional cardholder who isn't on the account. */
export const CardHolderForm = ({ form }: Props) => (
  <>
    <TextField
      form={form}
      name="firstName"
      next="lastName"
      testID={id('firstname')}
      label="First name"
      placeholder="Robin"
    />
    <TextField
      form={form}
      name="lastName"
      next="dateOfBirth"
      testID={id('lastname')}
      label="Last name"
      placeholder="Taylor"
    />
    <TextField
      form={form}
      name="dateOfBirth"
      next="mobile"
      entry={dateEntry}
      testID={id('date-of-birth')}
      label="Date of Birth"
      hint="dd/mm/yyyy"
      placeholder="01/01/1970"
      inputMode="numeric"
    />
    <ContactFields form={form} />
  </>
);
