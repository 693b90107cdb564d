import { zodResolver } from '@hookform/resolvers/zod';
import { useForm, type DefaultValues } from 'react-hook-form';
import type { z } from 'zod';

type Schema = z.ZodType<Record<string, unknown>, Record<string, unknown>>;

/** A form that a schema judges at every change. `submit` sends what the schema has made of the entries. */
export function useSchemaForm<Rules extends Schema>(schema: Rules, defaultValues: z.input<Rules>) {
  const form = useForm<z.input<Rules>, unknown, z.output<Rules>>({
    mode: 'all',
    defaultValues: defaultValues as DefaultValues<z.input<Rules>>,
    // What goes in and comes out is the schema's, which the library can't follow through a type of its own.
    resolver: zodResolver(schema) as never,
  });
  const { isDirty, isValid, isSubmitting } = form.formState;
  return {
    ...form,
    isSubmitting,
    /** Something was entered, all of it is right, and it isn't on its way yet. */
    canSubmit: isDirty && isValid && !isSubmitting,
  };
}
