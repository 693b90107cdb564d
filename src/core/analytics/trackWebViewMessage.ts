import { client } from './snowplowAdapter';

const COMMANDS = ['trackSelfDescribingEvent', 'trackStructEvent', 'trackPageView', 'trackScreenView'];

function commandOf(message: string): unknown {
  try {
    return JSON.parse(message)?.command;
  } catch {
    return undefined;
  }
}

/** Records the events of the pages that the app shows. Whatever else they post is none. */
export function trackWebViewMessage(message: string) {
  if (COMMANDS.some((command) => command === commandOf(message))) client?.trackWebViewMessage(message);
}
