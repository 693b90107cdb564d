import { AccessibilityInfo, TextInput, useWindowDimensions, View, type TextInputProps } from 'react-native';
import { formatNumberToPounds, getAmountOnly } from '@/components/formatters';
import { useAmountEntry } from '@/components/payments';
import { makeStyles, Typography, useTheme } from '@/design-system/first';
import { getDisplayValue } from './getDisplayValue';
import { StepButton } from './StepButton';

export const TEST = { DECREASE: 'amount-decrease', INCREASE: 'amount-increase', INPUT: 'input' };

type Props = Omit<TextInputProps, 'value' | 'onChange' | 'style'> & {
  disabled?: boolean;
  /** In pounds, like `minAmount` and `maxAmount`. */
  increment: number;
  minAmount: number;
  maxAmount: number;
  /** Receives the formatted amount. */
  onChange: (amount: string) => void;
  value: string;
};

/** Limits the font scale: £1,000.00 has to fit between the buttons on the smallest phone. */
const LARGEST = 1.1;

const MOST_SIGNS = 8;

/** The field's width in points. It fits the text, so that the amount is centred together with the pound sign. */
const widthOf = (amount: string) =>
  [...amount].reduce((width, sign) => width + (/\d/.test(sign) ? 18 : 9), 12);

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** An amount in pounds, with buttons to lower and raise it. */
export function FinanceIncrementInput({
  disabled = false,
  increment,
  minAmount,
  maxAmount,
  onChange,
  value,
  testID,
  'aria-label': name = 'Amount in pounds',
  ...field
}: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  const entry = useAmountEntry({ value, onChange, format: getDisplayValue });
  const amount = value === '' ? NaN : Number(getAmountOnly(value));
  const step = (by: number) => {
    const next = formatNumberToPounds(clamp(amount + by, minAmount, maxAmount), false);
    onChange(next);
    // Screen readers announce a field's text only while it is typed.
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
          £
        </Typography>
        <TextInput
          {...field}
          aria-label={name}
          testID={testID && `${testID}-${TEST.INPUT}`}
          editable={!disabled}
          selectionColor={colors.primary}
          // Phones cut off a text beyond `maxLength`, and the buttons can write a longer one.
          maxLength={Math.max(MOST_SIGNS, entry.value.length)}
          maxFontSizeMultiplier={LARGEST}
          {...entry}
          style={[styles.input, { width: widthOf(entry.value || '0') * Math.min(fontScale, LARGEST) }]}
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
