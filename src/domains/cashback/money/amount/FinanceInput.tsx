import { View } from 'react-native';
import { formatPenceToPounds } from '@/components/formatters';
import { useDebounce } from '@/components/hooks';
import { AmountField } from '@/components/payments';
import { Button, makeStyles, Typography } from '@/design-system/first';
import { getAmountProblem, type Range } from './amountProblem';
import { getDisplayValue } from './getDisplayValue';

type Props = {
  amount: string;
  onChange: (amount: string) => void;
  /** In pence, like both balances. */
  range: Range;
  /** Names the amount in the error messages. */
  name?: 'top-up' | 'withdrawal';
  /** The wallet's balance now, and as it will be afterwards. Shown below the field. */
  balance?: number;
  balanceAfter?: number;
  /** Amounts to choose with one press. */
  options?: readonly string[];
  onPressOption?: (option: string) => void;
  disabled?: boolean;
  testID?: string;
};

/** A large text field for an amount in pounds. */
export function FinanceInput({
  amount,
  onChange,
  range,
  name,
  balance,
  balanceAfter = 0,
  options = [],
  onPressOption,
  ...field
}: Props) {
  const styles = useStyles();
  // Shows no error until the customer pauses typing.
  const isSettled = useDebounce(amount, 300) === amount;
  const error = isSettled && getAmountProblem(amount, range, name);
  const description = amount
    ? `Your balance will be ${formatPenceToPounds(balanceAfter)}`
    : `Your current balance is ${formatPenceToPounds(balance ?? 0)}.`;
  return (
    <View style={styles.field}>
      <AmountField
        {...field}
        label="Amount"
        autoFocus
        left={<Typography variant="h3">£</Typography>}
        inputStyle={styles.amount}
        value={amount}
        onChange={onChange}
        format={getDisplayValue}
        error={error}
        hint={error || balance === undefined ? undefined : description}
      />
      {options.length > 0 && (
        <View style={styles.options}>
          {options.map((option) => (
            <Button
              key={option}
              mode="outlined"
              size="small"
              style={styles.option}
              onPress={() => {
                onChange(option);
                onPressOption?.(option);
              }}
            >
              {`£${option}`}
            </Button>
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  field: { gap: spacing(2) },
  amount: { fontSize: 28, lineHeight: 36, fontVariant: ['tabular-nums'] },
  options: { flexDirection: 'row', gap: spacing(1) },
  option: { flex: 1 },
}));
