export type DialogButton = { label: string; role?: 'cancel' | 'destructive' };

export type Dialog = {
  title: string;
  message?: string;
  /** The buttons in order. The default is a single "OK". */
  buttons?: readonly DialogButton[];
  /** Both answers do something, so Escape presses neither. */
  isChoice?: boolean;
  /** Closes the dialog. Phones can't close it, and ignore a later answer instead. */
  signal?: AbortSignal;
};

/**
 * Shows the phone's own dialog, which only its buttons close. Resolves to the index of the pressed button, or to -1 if
 * the signal has closed the dialog.
 */
export type ShowDialog = (dialog: Dialog) => Promise<number>;
