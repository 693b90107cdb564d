import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm, type DefaultValues } from 'react-hook-form';
import type { z } from 'zod';

type Schema = z.ZodType<Record<string, unknown>, Record<string, unknown>>;

/**
 * A form that a schema judges at every change. `handleSubmit` gives what the schema has made of the entries, and goes
 * through it once at a time, however often the button and the keyboard's key are pressed.
 */
export function useSchemaForm<Rules extends Schema>(schema: Rules, defaultValues: z.input<Rules>) {
  const form = useForm<z.input<Rules>, unknown, z.output<Rules>>({
    mode: 'all',
    defaultValues: defaultValues as DefaultValues<z.input<Rules>>,
    // What goes in and comes out is the schema's, which the library can't follow through a type of its own.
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
    /** Something was entered, all of it is right, and it isn't on its way yet. */
    canSubmit: isDirty && isValid && !isSubmitting,
  };
}
