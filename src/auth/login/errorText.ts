export const DEFAULT_MESSAGE = 'Oops, unexpected error occurred. Please try again later or contact us.';

const OFFLINE =
  "Your device doesn't seem to have an active internet connection. Please check your connection and try again.";

/** By the codes that the platforms' web views report: iOS without a connection, Android without a host. */
const messages: Record<string, string> = { '-1009': OFFLINE, '-2': OFFLINE };

export const webErrorMessage = (code?: number, defaultMessage = DEFAULT_MESSAGE) =>
  messages[String(code)] ?? defaultMessage;
