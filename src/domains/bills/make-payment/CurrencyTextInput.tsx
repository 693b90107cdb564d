/*
 * Wraps the text input for pounds and passes each change through `cleanAmount`, so the parent
 * receives only the cleaned text.
 */
import type { ComponentProps } from 'react';
import { makeStyles, TextInput, useTheme } from '@/design-system/first';
import { PoundIcon } from '@/design-system/icons';
import { cleanAmount } from './amount';

type Props = ComponentProps<typeof TextInput> & { onChangeText: (amount: string) => void };

/** A field for an amount in pounds. It accepts only digits, points and commas. */
export function CurrencyTextInput({ onChangeText, ...others }: Props) {
  // `onChangeText` is taken out of `others`, so the spread at the end can replace defaults such as
  // the placeholder but not the cleaning.
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <TextInput
      left={<PoundIcon size={20} color={colors.text} />}
      placeholder="0.00"
      keyboardType="decimal-pad"
      autoCapitalize="none"
      returnKeyType="next"
      inputStyle={styles.amount}
      onChangeText={(text) => onChangeText(cleanAmount(text))}
      {...others}
    />
  );
}

const useStyles = makeStyles(() => ({ amount: { fontFamily: 'WorkSans-SemiBold', fontSize: 20 } }));
