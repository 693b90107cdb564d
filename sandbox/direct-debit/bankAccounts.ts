export type BankDetails = { holder: string; number: string; sortCode: string };

type BankAccount = {
  sortCode: string;
  number: string;
  isClosed?: boolean;
  /** Without a holder, every name matches. */
  holder?: string;
  /** The bank has another address for the holder than the supplier. */
  isHolderElsewhere?: boolean;
};

/** Accounts that fail a check. All other details are valid. */
const accounts: readonly BankAccount[] = [
  { sortCode: '400000', number: '00000000', isClosed: true },
  { sortCode: '400000', number: '11111111', holder: 'Morgan Bakery Ltd' },
  { sortCode: '400000', number: '22222222', isHolderElsewhere: true },
];

const find = ({ sortCode, number }: BankDetails) =>
  accounts.find((account) => account.sortCode === sortCode && account.number === number);

export const canBeDebited = (details: BankDetails) => !find(details)?.isClosed;

/** Why the bank rejects the details. Undefined if they are valid. */
export function doubt(details: BankDetails) {
  const account = find(details);
  if (account?.isClosed) return 'VALIDATE_DIRECT_DEBIT_RESULT_ACCOUNT_NOT_VALID';
  if (account?.holder && account.holder.toLowerCase() !== details.holder.toLowerCase())
    return 'VALIDATE_DIRECT_DEBIT_RESULT_NAME_DOES_NOT_MATCH';
  return account?.isHolderElsewhere ? 'VALIDATE_DIRECT_DEBIT_RESULT_ADDRESS_DOES_NOT_MATCH' : undefined;
}
