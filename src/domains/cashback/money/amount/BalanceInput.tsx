import type { ComponentProps } from 'react';
import { formatPenceToPounds } from '@/components/formatters';
import { getAmountProblem, type Range } from './amountProblem';
import { FinanceInput } from './FinanceInput';

type Props = Pick<
  ComponentProps<typeof FinanceInput>,
  'onChange' | 'options' | 'onPressOption' | 'testID'
> & {
  amount: string;
  /** In pence, like both balances. */
  range: Range;
  balance: number;
  balanceAfter: number;
  /** Names the amount in the error messages. */
  name: 'top-up' | 'withdrawal';
};

/** A text field for an amount. Below it stands the wallet's balance, as it will be afterwards. */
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
