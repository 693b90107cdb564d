/*
 * Draws a code as a row of boxes with a transparent text field laid over them. The parent owns the
 * value: the field passes its text through take, which either hands a valid code to onChangeText
 * or drops the change, and the boxes show what comes back as value. Focus is the one thing kept
 * here, to mark the box that the next digit goes into.
 */
import { type Ref, useState } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { makeStyles, Typography } from '@/design-system/first';

type Props = Omit<TextInputProps, 'style' | 'maxLength'> & {
  ref?: Ref<TextInputInstance>;
  /** How many digits it takes. */
  length?: number;
  /** Shown under the boxes when it isn't empty. */
  error?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Accepts the digits 0 to 9 alone. Empty text fails, which is why take tests for it separately.
 */
export const isNumeric = (text: string) => /^[0-9]+$/.test(text);

/** A code, a box for each digit. One unseen field takes it, so that it can be pasted, filled in and read out. */
export function OTPInput({
  ref,
  value = '',
  length = 6,
  onChangeText,
  error = '',
  style,
  testID = 'otp-input',
  ...field
}: Props) {
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  // With three digits entered, box 3, the fourth, is active. With all six, the minimum keeps the
  // mark on box 5, the last. Without focus no box matches undefined.
  const activeBox = isFocused ? Math.min(value.length, length - 1) : undefined;

  // The selection is held at the end, so pasted text lands behind the old digits. With "12"
  // entered and "345678" pasted, the text has 2 + 6 = 8 characters and is cut to "345678".
  const take = (text: string) => {
    // A whole code pasted behind other digits takes their place.
    const code = text.length === value.length + length ? text.slice(value.length) : text;
    // Empty text must pass, or the last digit couldn't be deleted. A seventh digit typed behind
    // six makes the text too long, so it is ignored.
    if (code === '' || (isNumeric(code) && code.length <= length)) onChangeText?.(code);
  };

  return (
    <View style={[styles.container, style]}>
      <View style={styles.row}>
        {Array.from({ length }, (_, box) => (
          <View key={box} style={[styles.box, box === activeBox && styles.active]}>
            <Typography variant="h1" aria-hidden maxFontSizeMultiplier={1.3} style={styles.digit}>
              {value[box]}
            </Typography>
          </View>
        ))}
        <TextInput
          aria-label="Code"
          aria-invalid={error !== ''}
          autoComplete="one-time-code"
          {...field}
          ref={ref}
          testID={testID}
          value={value}
          onChangeText={take}
          onFocus={(event) => {
            // This handler replaces the caller's onFocus from the spread above, so that one is
            // called by hand.
            setFocused(true);
            field.onFocus?.(event);
          }}
          onBlur={(event) => {
            // The same holds for onBlur.
            setFocused(false);
            field.onBlur?.(event);
          }}
          selection={{ start: value.length, end: value.length }}
          caretHidden
          keyboardType="number-pad"
          inputMode="numeric"
          style={styles.field}
        />
      </View>
      {error !== '' && (
        <Typography role="alert" textAlign="center" style={styles.error}>
          {error}
        </Typography>
      )}
    </View>
  );
}

/**
 * The boxes let touches through, and the field covers the row, so a tap on any box focuses the
 * field. Its text is transparent because the boxes already show the digits.
 */
const useStyles = makeStyles((theme) => ({
  container: { alignItems: 'center', maxWidth: '100%' },
  row: {
    flexDirection: 'row',
    gap: theme.spacing(2),
    height: 56,
    maxWidth: '100%',
    pointerEvents: 'box-none',
  },
  box: {
    flexShrink: 1,
    width: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: theme.typography.body,
    pointerEvents: 'none',
  },
  active: { borderBottomWidth: 3, borderBottomColor: theme.colors.accent },
  digit: { color: theme.typography.body },
  field: {
    position: 'absolute',
    inset: 0,
    padding: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
    // The active box shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: { marginTop: theme.spacing(1), color: theme.dark ? theme.input.error.text : theme.colors.error },
}));
