/*
 * Shows the supplier's web chat inside the app. The screen first asks for the chat's queue, and
 * draws the page only if it gets both a name and an id; otherwise it goes back. The page's address
 * carries the queue, the intent and the theme. The screen also goes back when the page reports
 * that the chat has closed, or when loading it gives an HTTP error.
 */
import { useEffect, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { useAccessToken } from '@/core/session/state/auth';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { WebView } from '@/components/web-view';
import { useDarkMode } from '@/design-system/first';
import { SupportRoutes } from '../routeNames';
import { useGetAvailableChannelsQuery } from './contact.generated';

/** The live chat, a page of the contact centre. */
export function LiveChat() {
  const { intent } = useRouteParams(SupportRoutes.LiveChat);
  // Asks the server each time the screen opens, since a queue from an earlier answer may no longer
  // apply.
  const result = useGetAvailableChannelsQuery({ fetchPolicy: 'no-cache' });
  // `?? {}` keeps the destructuring from throwing while there is no answer or no web chat.
  const { queue_name: queueName, queueId } = result.data?.availableContactChannels?.webChat ?? {};
  return (
    <NavigationContainer title="Live chat" scrollable={false} fullWidth>
      <ResponseHandler data={result} title="Loading your contact details">
        {queueName && queueId ? (
          <ChatPage queueName={queueName} queueId={queueId} intent={intent ?? ''} />
        ) : (
          <NobodyThere />
        )}
      </ResponseHandler>
    </NavigationContainer>
  );
}

/** Without a queue there is no chat, so the screen closes. */
function NobodyThere() {
  const { goBack } = useNavigation();
  useEffect(() => goBack(), [goBack]);
  return null;
}

type Props = { queueName: string; queueId: string; intent: string };

function ChatPage({ queueName, queueId, intent }: Props) {
  const { goBack } = useNavigation();
  const accessToken = useAccessToken();
  const theme = useDarkMode() ? 'dark' : 'light';
  // Built once: another address would load the page again, and end the chat. A new token doesn't.
  const [uri] = useState(() => {
    // Encoding keeps a value in one piece: a queue named `A & B` becomes `A%20%26%20B`, where a
    // bare `&` would start another parameter.
    const query = Object.entries({ queueName, queueId, intentName: intent, theme })
      .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
      .join('&');
    return `${buildSettings.chatUrl}/webchat?${query}`;
  });
  return (
    <WebView
      source={{ uri, headers: { Authorization: `BEARER ${accessToken}` } }}
      includeAuthToken={false}
      onMessage={({ nativeEvent: { data } }) => {
        if (data === 'chat_closed') goBack();
      }}
      onHttpError={() => goBack()}
    />
  );
}
