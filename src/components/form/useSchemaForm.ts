import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm, useWatch, type DefaultValues } from 'react-hook-form';
import type { z } from 'zod';

type Schema = z.ZodType<Record<string, unknown>, Record<string, unknown>>;

type Sending<Rules extends Schema> = {
  /** Gets the schema's output. */
  submit?: (values: z.output<Rules>) => unknown;
  /** The action that `submit` starts, as `useAction` returns it. */
  action?: { isRunning: boolean; unsaved?: Partial<z.input<Rules>> };
};

/**
 * A form that a schema validates at every change. `stored` has the values that the server knows. Entries of an action that
 * is running or has failed take their place in the fields, and count as changes.
 */
export function useSchemaForm<Rules extends Schema>(
  schema: Rules,
  stored: z.input<Rules>,
  { submit = () => {}, action }: Sending<Rules> = {},
) {
  const form = useForm<z.input<Rules>, unknown, z.output<Rules>>({
    mode: 'all',
    defaultValues: { ...stored, ...action?.unsaved } as DefaultValues<z.input<Rules>>,
    // The form library can't infer the input and output of a generic schema.
    resolver: zodResolver(schema) as never,
  });
  const { isValid, isSubmitting } = form.formState;
  const entries: Record<string, unknown> = useWatch({ control: form.control });
  const isChanged = Object.entries(stored).some(([name, value]) => entries[name] !== value);
  const isSending = action?.isRunning ?? false;
  const isBusy = useRef(false);
  return {
    ...form,
    /** Locks the fields. */
    isSending,
    canSubmit: isChanged && isValid && !isSubmitting && !isSending,
    /** Shows the errors or, without any, submits the entries. Ignores presses while a submission is running. */
    async submit() {
      if (isBusy.current) return;
      isBusy.current = true;
      try {
        await form.handleSubmit(submit)();
      } finally {
        isBusy.current = false;
      }
    },
  };
}
