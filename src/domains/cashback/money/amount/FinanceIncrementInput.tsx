import { TextInput, useWindowDimensions, View, type TextInputProps } from 'react-native';
import { formatNumberToPounds, getAmountOnly } from '@/components/formatters';
import { makeStyles, Typography, useTheme } from '@/design-system/first';
import { getDisplayValue } from './getDisplayValue';
import { StepButton } from './StepButton';

export const TEST = { DECREASE: 'amount-decrease', INCREASE: 'amount-increase', INPUT: 'input' };

type Props = Omit<TextInputProps, 'value' | 'onChange' | 'style'> & {
  disabled?: boolean;
  /** Pounds, as the least and most that the buttons reach. */
  increment: number;
  minAmount: number;
  maxAmount: number;
  inputPrefix?: string;
  /** Gets the amount as it is to be shown. */
  onChange: (amount: string) => void;
  value: string;
};

/** As wide as its digits and signs, so that it stands in the middle with the sign before it. */
const widthOf = (amount: string) =>
  [...amount].reduce((width, sign) => width + (/\d/.test(sign) ? 18 : 9), 12);

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** An amount in pounds, with a button for less and one for more. */
export function FinanceIncrementInput({
  disabled = false,
  increment,
  minAmount,
  maxAmount,
  inputPrefix,
  onChange,
  value,
  maxLength = 0,
  testID,
  ...field
}: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  const amount = value === '' ? NaN : Number(getAmountOnly(value));
  const step = (by: number) =>
    onChange(formatNumberToPounds(clamp(amount + by, minAmount, maxAmount), false));
  return (
    <View testID={testID} style={styles.row}>
      <StepButton
        testID={TEST.DECREASE}
        label="Less"
        disabled={disabled || !(amount > minAmount)}
        onPress={() => step(-increment)}
      />
      <View style={styles.amount}>
        <Typography variant="h2" style={styles.prefix}>
          {inputPrefix}
        </Typography>
        <TextInput
          aria-label="Amount in pounds"
          {...field}
          testID={testID && `${testID}-${TEST.INPUT}`}
          keyboardType="decimal-pad"
          editable={!disabled}
          selectionColor={colors.primary}
          // A phone would cut off what the buttons have written.
          maxLength={Math.max(maxLength, value.length)}
          value={value}
          onChangeText={(text) => onChange(getAmountOnly(getDisplayValue(text)))}
          style={[styles.input, { width: widthOf(value || '0') * fontScale }]}
        />
      </View>
      <StepButton
        testID={TEST.INCREASE}
        label="More"
        isMore
        disabled={disabled || !(amount < maxAmount)}
        onPress={() => step(increment)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing, typography }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
    paddingVertical: spacing(1),
  },
  amount: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  prefix: { opacity: 0.5 },
  input: {
    flexShrink: 1,
    minWidth: 0,
    padding: 0,
    paddingLeft: 4,
    color: typography.heading,
    fontSize: 30,
    fontVariant: ['tabular-nums'],
    ...fonts.medium,
  },
}));
