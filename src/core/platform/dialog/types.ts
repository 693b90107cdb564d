export type DialogButton = { label: string; role?: 'cancel' | 'destructive' };

export type Dialog = {
  title: string;
  message?: string;
  /** In order; a single "OK" when there are none. */
  buttons?: readonly DialogButton[];
  /** Each answer does something, so that no key stands for one of them. */
  isChoice?: boolean;
  /** Takes the dialog away. Where the phone can't, a later answer isn't given any more. */
  signal?: AbortSignal;
};

/** Shows the phone's own dialog, which closes by its buttons alone. Gives the place of the pressed one. */
export type ShowDialog = (dialog: Dialog) => Promise<number>;
