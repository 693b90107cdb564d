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

/** A conversation with somebody at the supplier, on the contact centre's page. */
export function LiveChat() {
  const { intent } = useRouteParams(SupportRoutes.LiveChat);
  const result = useGetAvailableChannelsQuery({ fetchPolicy: 'no-cache' });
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

/** There is no queue to wait in, so that the other ways are the ones to take. */
function NobodyThere() {
  const { pop } = useNavigation();
  useEffect(() => pop(), [pop]);
  return null;
}

type Props = { queueName: string; queueId: string; intent: string };

function ChatPage({ queueName, queueId, intent }: Props) {
  const { pop } = useNavigation();
  const accessToken = useAccessToken();
  const theme = useDarkMode() ? 'dark' : 'light';
  // Made once: another address, or another token, would load the page anew and end the conversation.
  const [source] = useState(() => {
    const query = Object.entries({ queueName, queueId, intentName: intent, theme })
      .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
      .join('&');
    return {
      uri: `${buildSettings.chatUrl}/webchat?${query}`,
      headers: { Authorization: `BEARER ${accessToken}` },
    };
  });
  return (
    <WebView
      source={source}
      includeAuthToken={false}
      onMessage={({ nativeEvent: { data } }) => {
        if (data === 'chat_closed') pop();
      }}
      onHttpError={() => pop()}
    />
  );
}
