import { AccessibilityInfo, TextInput, useWindowDimensions, View } from 'react-native';
import { formatPenceToPounds, formatPoundStringToPence } from '@/components/formatters';
import { useAmountEntry } from '@/components/payments';
import { makeStyles, Pressable, Typography, useTheme } from '@/design-system/first';
import { AddMediumIcon, RemoveMediumIcon } from '@/design-system/icons';
import type { Range } from './amountProblem';
import { getDisplayValue } from './getDisplayValue';

export const TEST = { DECREASE: 'amount-decrease', INCREASE: 'amount-increase', INPUT: 'input' };

type Props = {
  /** In pounds. */
  value: string;
  onChange: (amount: string) => void;
  /** In pence, like the range that the buttons keep to. */
  increment: number;
  range: Range;
  /** The error message. */
  problem?: string | false;
  disabled?: boolean;
  testID: string;
  'aria-label'?: string;
};

/** Limits the font scale: £1,000.00 has to fit between the buttons on the smallest phone. */
const LARGEST = 1.1;

const MOST_SIGNS = 8;

/** The field's width in points. It fits the text, so that the amount is centred together with the pound sign. */
const widthOf = (amount: string) =>
  [...amount].reduce((width, sign) => width + (/\d/.test(sign) ? 18 : 9), 12);

/** An amount in pounds, with buttons to lower and raise it. */
export function FinanceIncrementInput({
  value,
  onChange,
  increment,
  range,
  problem,
  disabled = false,
  testID,
  'aria-label': name = 'Amount in pounds',
}: Props) {
  const styles = useStyles();
  const { colors, input } = useTheme();
  const { fontScale } = useWindowDimensions();
  const entry = useAmountEntry({ value, onChange, format: getDisplayValue });
  const pence = value === '' ? NaN : formatPoundStringToPence(value);
  const drawButton = (
    id: string,
    label: string,
    Icon: typeof AddMediumIcon,
    by: number,
    canStep: boolean,
  ) => (
    <Pressable
      testID={id}
      aria-label={`${label}: ${name}`}
      disabled={disabled || !canStep}
      onPress={() => {
        const next = formatPenceToPounds(Math.max(range.min, Math.min(pence + by, range.max)), false);
        onChange(next);
        // Screen readers announce a field's text only while it is typed.
        AccessibilityInfo.announceForAccessibility(`£${next}`);
      }}
      style={[styles.button, (disabled || !canStep) && styles.disabled]}
    >
      <Icon color={colors.text} />
    </Pressable>
  );
  return (
    <>
      <View testID={testID} style={styles.row}>
        {drawButton(TEST.DECREASE, 'Less', RemoveMediumIcon, -increment, pence > range.min)}
        <View style={styles.amount}>
          <Typography variant="h2" maxFontSizeMultiplier={LARGEST} style={styles.prefix}>
            £
          </Typography>
          <TextInput
            {...entry}
            aria-label={name}
            testID={`${testID}-${TEST.INPUT}`}
            editable={!disabled}
            selectionColor={input.line}
            // Phones cut off a text beyond `maxLength`, and the buttons can write a longer one.
            maxLength={Math.max(MOST_SIGNS, entry.value.length)}
            maxFontSizeMultiplier={LARGEST}
            style={[styles.input, { width: widthOf(entry.value || '0') * Math.min(fontScale, LARGEST) }]}
          />
        </View>
        {drawButton(TEST.INCREASE, 'More', AddMediumIcon, increment, pence < range.max)}
      </View>
      {/* The line is always there, so that the layout doesn't jump. */}
      <Typography
        variant="small"
        textAlign="center"
        aria-live="polite"
        testID={`${testID}-error`}
        style={styles.problem}
      >
        {problem}
      </Typography>
    </>
  );
}

const useStyles = makeStyles(({ colors, fonts, input, spacing, typography }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
    paddingVertical: spacing(1),
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: 2,
    borderRadius: 24,
    borderColor: colors.accent,
  },
  disabled: { opacity: 0.2 },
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
  problem: { minHeight: 20, color: input.error.text },
}));
