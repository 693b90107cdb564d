export type PushMessage = {
  /** Missing in a message that only carries data. */
  notification?: { title?: string; body?: string };
  data?: { link?: string };
};
