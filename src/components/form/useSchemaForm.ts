import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm, type DefaultValues } from 'react-hook-form';
import type { z } from 'zod';

type Schema = z.ZodType<Record<string, unknown>, Record<string, unknown>>;

/**
 * A form that a schema validates at every change. `handleSubmit` passes on the schema's output, and ignores presses
 * while a submission is running.
 */
export function useSchemaForm<Rules extends Schema>(schema: Rules, defaultValues: z.input<Rules>) {
  const form = useForm<z.input<Rules>, unknown, z.output<Rules>>({
    mode: 'all',
    defaultValues: defaultValues as DefaultValues<z.input<Rules>>,
    // The form library can't infer the input and output of a generic schema.
    resolver: zodResolver(schema) as never,
  });
  const { isDirty, isValid, isSubmitting } = form.formState;
  const isRunning = useRef(false);
  const handleSubmit =
    (...handlers: Parameters<typeof form.handleSubmit>) =>
    async () => {
      if (isRunning.current) return;
      isRunning.current = true;
      try {
        await form.handleSubmit(...handlers)();
      } finally {
        isRunning.current = false;
      }
    };
  return {
    ...form,
    handleSubmit,
    isSubmitting,
    /** The form has been edited, is valid, and isn't being submitted. */
    canSubmit: isDirty && isValid && !isSubmitting,
  };
}
