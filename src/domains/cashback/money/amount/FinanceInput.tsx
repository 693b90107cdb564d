import { View } from 'react-native';
import { useDebounce } from '@/components/hooks';
import { Button, makeStyles, TextInput, Typography } from '@/design-system/first';
import { useInput } from './useInput';

type Props = {
  label?: string;
  placeholder?: string;
  inputPrefix?: string;
  /** The first value. The field ignores later changes of it. */
  initialValue?: string;
  /** Receives the amount without thousands separators. */
  onChange?: (amount: string) => void;
  autoFocus?: boolean;
  disabled?: boolean;
  description?: string;
  /** Replaces the description once something has been typed. */
  errorMessage?: string;
  /** Amounts to choose with one press. */
  options?: readonly string[];
  onPressOption?: (option: string) => void;
  testID?: string;
};

/** A large field for an amount in pounds. */
export function FinanceInput({
  inputPrefix = '',
  initialValue,
  onChange,
  description,
  errorMessage,
  options = [],
  onPressOption,
  ...field
}: Props) {
  const styles = useStyles();
  const { displayValue, dirty, onChangeText } = useInput({ initialValue, onChange });
  // Shows no error until the customer pauses typing.
  const isSettled = useDebounce(displayValue, 300) === displayValue;
  const error = dirty && isSettled && errorMessage;
  return (
    <View style={styles.field}>
      <TextInput
        {...field}
        left={<Typography variant="h3">{inputPrefix}</Typography>}
        inputStyle={styles.amount}
        keyboardType="decimal-pad"
        value={displayValue}
        onChangeText={onChangeText}
        error={error}
        hint={error ? undefined : description}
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
                onChangeText(option);
                onPressOption?.(option);
              }}
            >
              {`${inputPrefix}${option}`}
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
