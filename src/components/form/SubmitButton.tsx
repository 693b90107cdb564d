import type { ComponentProps } from 'react';
import { Button } from '@/design-system/first';

type Props = Omit<ComponentProps<typeof Button>, 'disabled' | 'onPress'> & {
  form: { canSubmit: boolean; isSending: boolean; submit: () => Promise<void> };
  /** The label while the entries are being sent. */
  busyLabel?: string;
};

/** The button of a form. It is enabled once the customer has changed something and all entries are valid. */
export const SubmitButton = ({ form, busyLabel, children, ...button }: Props) => (
  <Button {...button} disabled={!form.canSubmit} onPress={() => void form.submit()}>
    {(form.isSending && busyLabel) || children}
  </Button>
);
