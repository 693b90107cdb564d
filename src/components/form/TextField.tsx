import type { ComponentProps } from 'react';
import { useController, type FieldPathByValue, type FieldValues, type UseFormReturn } from 'react-hook-form';
import { TextInput } from '@/design-system/first';
import type { numberEntry } from './numberEntry';

type Props<Values extends FieldValues> = Omit<
  ComponentProps<typeof TextInput>,
  'ref' | 'value' | 'onChangeText' | 'error' | 'success'
> & {
  // The output of the form's schema doesn't matter to a field.
  // oxlint-disable-next-line typescript/no-explicit-any
  form: Pick<UseFormReturn<Values, any, any>, 'control' | 'setFocus'> & {
    canSubmit: boolean;
    isSending: boolean;
    submit: () => Promise<void>;
  };
  name: FieldPathByValue<Values, string>;
  /** The field that the keyboard's "next" key leads to. On the last field, the key does the same as the form's button. */
  next?: FieldPathByValue<Values, string>;
  /** Another field whose validity depends on this one. */
  affects?: FieldPathByValue<Values, string>;
  /** Formats the text while it is typed, such as a number in groups. */
  entry?: ReturnType<typeof numberEntry>;
  /** False hides the success mark, for entries that the app can't check, such as a password. */
  isMarked?: boolean;
};

/** Invisible characters that an iPhone puts around a number copied from its contacts. */
const DIRECTION_MARKS = /[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;

/**
 * A text field of a form. It shows an error once the customer has left the field or tried to submit, and hides it as
 * soon as the entry is valid. It is locked while the form is being sent.
 */
export function TextField<Values extends FieldValues>({
  form,
  name,
  next,
  affects,
  entry,
  isMarked = true,
  ...input
}: Props<Values>) {
  const { field, fieldState, formState } = useController({
    control: form.control,
    name,
    rules: { deps: affects },
  });
  const { onChange, onBlur, ...others } = field;
  const isJudged = fieldState.isTouched || formState.isSubmitted;
  return (
    <TextInput
      gutterBottom
      autoCorrect={false}
      disabled={form.isSending}
      returnKeyType={next ? 'next' : 'send'}
      onSubmitEditing={() => {
        if (next) form.setFocus(next);
        else if (form.canSubmit) void form.submit();
      }}
      {...others}
      {...input}
      error={isJudged && fieldState.error?.message}
      success={isMarked && isJudged && !fieldState.error}
      onChangeText={(typed) => {
        const text = typed.replace(DIRECTION_MARKS, '');
        onChange(entry ? entry.edit(field.value, text) : text);
      }}
      onBlur={(event) => {
        if (entry) onChange(entry.leave(field.value));
        onBlur();
        input.onBlur?.(event);
      }}
    />
  );
}
