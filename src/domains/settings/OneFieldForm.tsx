/*
 * Lays out a text field above a submit button, and leaves the value, its validation and the
 * sending to the caller.
 */
import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { TextField } from '@/components/form';
import { Button, makeStyles } from '@/design-system/first';

/**
 * The props of TextField pass through to it, apart from testID, which comes from test.FIELD. A
 * caller can override autoCapitalize and returnKeyType, but not onSubmitEditing, which is set
 * after the spread.
 */
type Props<Values extends FieldValues> = Omit<ComponentProps<typeof TextField<Values>>, 'testID'> & {
  test: { SCREEN: string; FIELD: string; SUBMIT: string };
  canSubmit: boolean;
  submitLabel: string;
  onSubmit: () => Promise<void>;
};

/** A form with one field for a contact detail. The keyboard's "send" key submits it too. */
export function OneFieldForm<Values extends FieldValues>({
  test,
  canSubmit,
  submitLabel,
  onSubmit,
  ...field
}: Props<Values>) {
  const styles = useStyles();
  return (
    <View style={styles.form} testID={test.SCREEN}>
      <TextField
        autoCapitalize="none"
        returnKeyType="send"
        {...(field as ComponentProps<typeof TextField<Values>>)}
        testID={test.FIELD}
        onSubmitEditing={() => {
          // The keyboard's key still works while the button is disabled, so it needs its own
          // check.
          if (canSubmit) void onSubmit();
        }}
      />
      <Button testID={test.SUBMIT} disabled={!canSubmit} onPress={() => void onSubmit()}>
        {submitLabel}
      </Button>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ form: { padding: spacing(2) } }));
