import { View } from 'react-native';
import { useRefreshOnFocus } from '@/components/hooks';
import { Typography } from '@/design-system/first';
import { useGetAvailableChannelsQuery, useSupportLiveChatQuery } from './contact.generated';
import { ContactOptions } from './ContactOptions';
import type { ContactActions } from './types';

/** The ways to contact the supplier now. If they can't be loaded, calls and e-mails are still offered. */
export function ContactUs({ title, ...actions }: ContactActions & { title?: string }) {
  const liveChat = useSupportLiveChatQuery();
  const channels = useGetAvailableChannelsQuery({
    variables: { intent: actions.article?.intent },
    fetchPolicy: 'no-cache',
  });
  useRefreshOnFocus(liveChat, channels);
  return (
    <View>
      {title && (
        <Typography role="heading" gutterBottom>
          {title}
        </Typography>
      )}
      <ContactOptions
        {...actions}
        isLoading={(liveChat.loading && !liveChat.data) || (channels.loading && !channels.data)}
        isLiveChatAvailable={liveChat.data?.contactChannels?.chatAvailability?.mobile}
        availableChannels={channels.data?.availableContactChannels}
      />
    </View>
  );
}
