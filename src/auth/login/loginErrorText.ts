export const DEFAULT_MESSAGE = 'Oops, unexpected error occurred. Please try again later or contact us.';

const OFFLINE =
  "Your device doesn't seem to have an active internet connection. Please check your connection and try again.";

/** By the web views' error codes: -1009 on iOS and -2 on Android mean that the phone is offline. */
const messages: Record<string, string> = { '-1009': OFFLINE, '-2': OFFLINE };

export const webErrorMessage = (code?: number, defaultMessage = DEFAULT_MESSAGE) =>
  messages[String(code)] ?? defaultMessage;
