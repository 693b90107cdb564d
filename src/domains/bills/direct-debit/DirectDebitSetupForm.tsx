import { zodResolver } from '@hookform/resolvers/zod';
import type { ComponentProps } from 'react';
import { useController, useForm, type Control } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import type { DirectDebitInput } from '@/app/graphql/schema.generated';
import { formatSortCode } from '@/components/formatters';
import {
  directDebitAccountHolderValidation,
  directDebitAccountNumberValidation,
  directDebitAccountSortCodeValidation,
} from '@/components/validation';
import { makeStyles, TextInput } from '@/design-system/first';
import { Button } from '@/design-system/second';
import { numberEntry } from './numberEntry';

export const TEST = {
  HOLDER: 'direct-debit-setup-form-holder-input',
  ACCOUNT_NUMBER: 'direct-debit-setup-form-account-number-input',
  SORT_CODE: 'direct-debit-setup-form-sort-code-input',
  SUBMIT_BUTTON: 'direct-debit-setup-form-submit-button',
};

const schema = z.object({
  accountHolder: directDebitAccountHolderValidation,
  accountNumber: directDebitAccountNumberValidation,
  sortCode: directDebitAccountSortCodeValidation,
});
type Values = z.infer<typeof schema>;

const accountNumberEntry = numberEntry(8);
const sortCodeEntry = numberEntry(6, formatSortCode);

type FieldProps = ComponentProps<typeof TextInput> & {
  control: Control<Values>;
  name: keyof Values;
  entry?: ReturnType<typeof numberEntry>;
};

/** A field that says what is wrong with it once the customer has left it or tried to go on. */
function Field({ control, name, entry, ...input }: FieldProps) {
  const { field, fieldState, formState } = useController({ control, name });
  const { onChange, onBlur, ...others } = field;
  const isJudged = fieldState.isTouched || formState.isSubmitted;
  return (
    <TextInput
      {...others}
      {...input}
      autoCorrect={false}
      error={isJudged && fieldState.error?.message}
      success={isJudged && !fieldState.error}
      gutterBottom
      onChangeText={(text) => onChange(entry ? entry.edit(field.value, text) : text)}
      onBlur={() => {
        if (entry) onChange(entry.leave(field.value));
        onBlur();
      }}
    />
  );
}

export function DirectDebitSetupForm({ onSubmit }: { onSubmit: (directDebit: DirectDebitInput) => void }) {
  const styles = useStyles();
  const { control, formState, handleSubmit, setFocus } = useForm({
    mode: 'all',
    defaultValues: { accountHolder: '', accountNumber: '', sortCode: '' },
    resolver: zodResolver(schema),
  });
  const submit = handleSubmit(({ accountHolder, accountNumber, sortCode }) =>
    onSubmit({ holder: accountHolder, number: accountNumber, sortCode }),
  );
  return (
    <View style={styles.form}>
      <Field
        control={control}
        name="accountHolder"
        testID={TEST.HOLDER}
        label="Account name"
        placeholder="i.e Jordan Taylor"
        hint="This should be the name that appears on your bank account and statements."
        autoCapitalize="words"
        autoComplete="name"
        returnKeyType="next"
        onSubmitEditing={() => setFocus('accountNumber')}
      />
      <Field
        control={control}
        name="accountNumber"
        entry={accountNumberEntry}
        testID={TEST.ACCOUNT_NUMBER}
        label="Account number"
        placeholder="8 digit account number"
        keyboardType="numeric"
        autoComplete="off"
        returnKeyType="next"
        onSubmitEditing={() => setFocus('sortCode')}
      />
      <Field
        control={control}
        name="sortCode"
        entry={sortCodeEntry}
        testID={TEST.SORT_CODE}
        label="Sort code"
        placeholder="6 digit sort code"
        keyboardType="numeric"
        autoComplete="off"
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <Button
        testID={TEST.SUBMIT_BUTTON}
        disabled={!formState.isDirty || !formState.isValid}
        onPress={submit}
        style={styles.submit}
      >
        Confirm payment details
      </Button>
    </View>
  );
}

const useStyles = makeStyles(() => ({ form: { flexGrow: 1 }, submit: { marginTop: 'auto' } }));
