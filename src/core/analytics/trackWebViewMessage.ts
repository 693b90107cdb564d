import { client } from './snowplowAdapter';

const COMMANDS = ['trackSelfDescribingEvent', 'trackStructEvent', 'trackPageView', 'trackScreenView'];

function commandOf(message: string): unknown {
  try {
    return JSON.parse(message)?.command;
  } catch {
    return undefined;
  }
}

/** Records the events that web pages post to the app. Their other messages are ignored. */
export function trackWebViewMessage(message: string) {
  if (COMMANDS.some((command) => command === commandOf(message))) client?.trackWebViewMessage(message);
}
