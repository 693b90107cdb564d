import type { ComponentProps } from 'react';
import { formatPenceToPounds } from '@/components/formatters';
import { getAmountProblem, type Range } from './amountProblem';
import { FinanceInput } from './FinanceInput';

type Props = Pick<
  ComponentProps<typeof FinanceInput>,
  'onChange' | 'options' | 'onPressOption' | 'testID'
> & {
  amount: string;
  /** Pence, as the balances. */
  range: Range;
  balance: number;
  balanceAfter: number;
  /** What the amount is of. */
  name: 'top-up' | 'withdrawal';
};

/** A typed amount, with what it makes of the wallet's balance. */
export const BalanceInput = ({ amount, range, balance, balanceAfter, name, ...field }: Props) => (
  <FinanceInput
    {...field}
    label="Amount"
    placeholder="0.00"
    inputPrefix="£"
    autoFocus
    description={
      amount
        ? `Your balance will be ${formatPenceToPounds(balanceAfter)}`
        : `Your current balance is ${formatPenceToPounds(balance)}.`
    }
    errorMessage={getAmountProblem(amount, range, name)}
  />
);
