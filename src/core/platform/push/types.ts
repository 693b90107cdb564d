export type PushMessage = {
  /** Missing if the message carries only data. */
  notification?: { title?: string; body?: string };
  data?: { link?: string };
};
