/*
 * Collects the account holder, account number and sort code, and hands them to the caller as one
 * Direct Debit input. The three fields share one form object, which checks the entries against the
 * schema and decides whether the button can be pressed. Focus is passed down by `next`, and the
 * last field's "done" key calls the same submit as the button.
 */
import { View } from 'react-native';
import { z } from 'zod';
import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { numberEntry, TextField, useSchemaForm } from '@/components/form';
import { formatSortCode } from '@/components/formatters';
import {
  directDebitAccountHolderValidation,
  directDebitAccountNumberValidation,
  directDebitAccountSortCodeValidation,
} from '@/components/validation';
import { makeStyles } from '@/design-system/first';
import { Button } from '@/design-system/second';

/**
 * The tests build the ids of the inputs from a pattern, so a renamed id has to change there too.
 */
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

/**
 * Both entries are made once, outside the component, so each render passes the same objects.
 * Spaces are dropped on the way in: "3829 004" becomes "3829004", and "20 04 1" becomes "20-04-1".
 */
const accountNumberEntry = numberEntry(8);
const sortCodeEntry = numberEntry(6, formatSortCode);

export function DirectDebitSetupForm({ onSubmit }: { onSubmit: (directDebit: DirectDebitInput) => void }) {
  const styles = useStyles();
  const form = useSchemaForm(
    schema,
    { accountHolder: '', accountNumber: '', sortCode: '' },
    {
      // The form's names differ from those of the request: `accountHolder` becomes `holder` and
      // `accountNumber` becomes `number`.
      submit: ({ accountHolder, accountNumber, sortCode }) =>
        onSubmit({ holder: accountHolder, number: accountNumber, sortCode }),
    },
  );
  return (
    <View style={styles.form}>
      <TextField
        form={form}
        name="accountHolder"
        testID={TEST.HOLDER}
        label="Account name"
        placeholder="i.e Jordan Taylor"
        hint="This should be the name that appears on your bank account and statements."
        autoCapitalize="words"
        autoComplete="name"
        next="accountNumber"
      />
      <TextField
        form={form}
        name="accountNumber"
        entry={accountNumberEntry}
        testID={TEST.ACCOUNT_NUMBER}
        label="Account number"
        placeholder="8 digit account number"
        keyboardType="numeric"
        autoComplete="off"
        next="sortCode"
      />
      <TextField
        form={form}
        name="sortCode"
        entry={sortCodeEntry}
        testID={TEST.SORT_CODE}
        label="Sort code"
        placeholder="6 digit sort code"
        keyboardType="numeric"
        autoComplete="off"
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
      <Button
        testID={TEST.SUBMIT_BUTTON}
        disabled={!form.canSubmit}
        onPress={form.submit}
        style={styles.submit}
      >
        Confirm payment details
      </Button>
    </View>
  );
}

/**
 * The form takes the free height, and the automatic margin pushes the button to its bottom edge.
 */
const useStyles = makeStyles(() => ({ form: { flexGrow: 1 }, submit: { marginTop: 'auto' } }));
