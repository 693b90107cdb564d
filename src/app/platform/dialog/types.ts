export type DialogButton = { label: string; role?: 'cancel' | 'destructive' };

export type Dialog = {
  title: string;
  message?: string;
  /** In order; a single "OK" when there are none. */
  buttons?: readonly DialogButton[];
};

/** Shows the phone's own dialog, which closes by its buttons alone. Gives the place of the pressed one. */
export type ShowDialog = (dialog: Dialog) => Promise<number>;
