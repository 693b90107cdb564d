export type BankDetails = { holder: string; number: string; sortCode: string };

type BankAccount = {
  sortCode: string;
  number: string;
  isClosed?: boolean;
  /** Whose it is. Without one it belongs to whoever is asked about. */
  holder?: string;
  /** The bank knows its holder at another address than the supplier does. */
  isHolderElsewhere?: boolean;
};

/** The accounts about which the bank has something to say. Any other details are right. */
const accounts: readonly BankAccount[] = [
  { sortCode: '400000', number: '00000000', isClosed: true },
  { sortCode: '400000', number: '11111111', holder: 'Morgan Bakery Ltd' },
  { sortCode: '400000', number: '22222222', isHolderElsewhere: true },
];

const find = ({ sortCode, number }: BankDetails) =>
  accounts.find((account) => account.sortCode === sortCode && account.number === number);

export const canBeDebited = (details: BankDetails) => !find(details)?.isClosed;

/** What the bank finds wrong with the details, if anything. */
export function doubt(details: BankDetails) {
  const account = find(details);
  if (account?.isClosed) return 'VALIDATE_DIRECT_DEBIT_RESULT_ACCOUNT_NOT_VALID';
  if (account?.holder && account.holder.toLowerCase() !== details.holder.toLowerCase())
    return 'VALIDATE_DIRECT_DEBIT_RESULT_NAME_DOES_NOT_MATCH';
  return account?.isHolderElsewhere ? 'VALIDATE_DIRECT_DEBIT_RESULT_ADDRESS_DOES_NOT_MATCH' : undefined;
}
