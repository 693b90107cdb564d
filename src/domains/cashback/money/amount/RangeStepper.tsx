import { convertPenceToPounds, formatPenceToPounds } from '@/components/formatters';
import { Typography } from '@/design-system/first';
import type { Range } from './amountProblem';
import { FinanceIncrementInput } from './FinanceIncrementInput';
import { InputProblem } from './InputProblem';

type Props = {
  amount: string;
  onChange: (amount: string) => void;
  range: Range;
  isValid: boolean;
  disabled?: boolean;
  testID: string;
};

/** An amount within a range, with buttons for ten pounds more and less. */
export const RangeStepper = ({ amount, range, isValid, testID, ...others }: Props) => (
  <>
    <Typography variant="bodyHighlight" textAlign="center">
      Choose amount
    </Typography>
    <FinanceIncrementInput
      {...others}
      testID={testID}
      increment={10}
      minAmount={convertPenceToPounds(range.min)}
      maxAmount={convertPenceToPounds(range.max)}
      value={amount}
    />
    <InputProblem testID={`${testID}-error`}>
      {!isValid &&
        `Please enter an amount between ${formatPenceToPounds(range.min)} and ${formatPenceToPounds(range.max)}`}
    </InputProblem>
  </>
);
