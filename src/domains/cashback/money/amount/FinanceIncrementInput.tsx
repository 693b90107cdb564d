import { AccessibilityInfo, TextInput, useWindowDimensions, View, type TextInputProps } from 'react-native';
import { formatNumberToPounds, getAmountOnly } from '@/components/formatters';
import { makeStyles, Typography, useTheme } from '@/design-system/first';
import { editDisplayValue } from './getDisplayValue';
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

/** How far the letters grow: £1,000.00 has to fit between the buttons on the smallest phone. */
const LARGEST = 1.1;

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
  'aria-label': name = 'Amount in pounds',
  ...field
}: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  const amount = value === '' ? NaN : Number(getAmountOnly(value));
  const step = (by: number) => {
    const next = formatNumberToPounds(clamp(amount + by, minAmount, maxAmount), false);
    onChange(next);
    // A phone reads a field out only while something is typed in it.
    AccessibilityInfo.announceForAccessibility(`£${next}`);
  };
  return (
    <View testID={testID} style={styles.row}>
      <StepButton
        testID={TEST.DECREASE}
        label={`Less: ${name}`}
        disabled={disabled || !(amount > minAmount)}
        onPress={() => step(-increment)}
      />
      <View style={styles.amount}>
        <Typography variant="h2" maxFontSizeMultiplier={LARGEST} style={styles.prefix}>
          {inputPrefix}
        </Typography>
        <TextInput
          {...field}
          aria-label={name}
          testID={testID && `${testID}-${TEST.INPUT}`}
          keyboardType="decimal-pad"
          editable={!disabled}
          selectionColor={colors.primary}
          // A phone would cut off what the buttons have written.
          maxLength={Math.max(maxLength, value.length)}
          maxFontSizeMultiplier={LARGEST}
          value={value}
          onChangeText={(text) => onChange(getAmountOnly(editDisplayValue(value, text)))}
          style={[styles.input, { width: widthOf(value || '0') * Math.min(fontScale, LARGEST) }]}
        />
      </View>
      <StepButton
        testID={TEST.INCREASE}
        label={`More: ${name}`}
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
