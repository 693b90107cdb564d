import { isFirstLoad, useRefreshOnFocus, useShortWait } from '@/components/hooks';
import { useGetAvailableChannelsQuery, useSupportLiveChatQuery } from './contact.generated';
import type { ContactProps } from './types';

/**
 * The channels that are open now. The options wait for them, since a row that came later would move the others. If the
 * channels can't be loaded in time, calls and e-mails are still offered.
 */
export function useContactChannels(article?: ContactProps['article']) {
  const liveChat = useSupportLiveChatQuery();
  const channels = useGetAvailableChannelsQuery({
    variables: { intent: article?.intent },
    fetchPolicy: 'no-cache',
  });
  useRefreshOnFocus(liveChat, channels);
  return {
    ...useShortWait([liveChat, channels].some(isFirstLoad)),
    isLiveChatAvailable: liveChat.data?.contactChannels?.chatAvailability?.mobile,
    availableChannels: channels.data?.availableContactChannels,
  };
}
