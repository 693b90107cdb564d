const COMMANDS = ['trackSelfDescribingEvent', 'trackStructEvent', 'trackPageView', 'trackScreenView'];

function isTrackerCommand(message: string) {
  try {
    return COMMANDS.includes(JSON.parse(message)?.command);
  } catch {
    return false;
  }
}

/** Records the event that a page in a web view has posted. Whatever else pages post is not for the tracker. */
export async function trackPageMessage(message: string) {
  if (!isTrackerCommand(message)) return;
  try {
    const { getWebViewCallback } = await import('@snowplow/react-native-tracker');
    getWebViewCallback()({ nativeEvent: { data: message } });
  } catch (error) {
    console.warn('An event of a page could not be tracked', error);
  }
}
