/*
 * Puts a heading and a fixed step of 1000 pence around `FinanceIncrementInput`. The caller judges
 * the amount, and a negative verdict becomes a message that names both ends of the range.
 */
import type { ComponentProps } from 'react';
import { formatPenceToPounds } from '@/components/formatters';
import { Typography } from '@/design-system/first';
import { FinanceIncrementInput } from './FinanceIncrementInput';

/**
 * The three omitted props are set below, so callers can't override them.
 */
type Props = Omit<ComponentProps<typeof FinanceIncrementInput>, 'value' | 'increment' | 'problem'> & {
  amount: string;
  /**
   * If true, `problem` is `false`, which renders no text.
   */
  isValid: boolean;
};

/** An amount within a range, with buttons for ten pounds more and less. */
export const RangeStepper = ({ amount, isValid, ...others }: Props) => (
  <>
    <Typography variant="bodyHighlight" textAlign="center">
      Choose amount
    </Typography>
    <FinanceIncrementInput
      {...others}
      value={amount}
      increment={1000}
      problem={
        !isValid &&
        `Please enter an amount between ${formatPenceToPounds(others.range.min)} and ${formatPenceToPounds(others.range.max)}`
      }
    />
  </>
);
