import { useState } from 'react';
import { BubbleKit } from '@/components/bubble-kit';
import { InView } from '@/components/navigation-container';
import { ChatIcon, EmailIcon, PhoneMediumIcon, WhatsAppIcon } from '@/design-system/icons';
import {
  helpArticleEntity,
  useTrackHelpContactInitiated,
  useTrackHelpContactOptionsDisplayed,
} from '../analytics';
import { type AvailableChannels, type ContactActions, type ContactPayload, MessengerOption } from './types';
import { decorateEstimatedWaitTime } from './waitTime';

type Props = ContactActions & {
  isLiveChatAvailable?: boolean;
  availableChannels?: AvailableChannels | null;
  /** The channels are still loading. */
  isLoading?: boolean;
};

const OPEN = 'OPEN';
const OPEN_DAYS = 'Open 6 days a week';
const DIMMED = { titleStyle: { opacity: 0.3 }, subtitleStyle: { opacity: 0.3 }, iconStyle: { opacity: 0.7 } };

/** The ways to contact the supplier. A call is always offered, even if the channels can't be loaded. */
export function ContactOptions({
  isLiveChatAvailable = false,
  availableChannels,
  isLoading = false,
  onCallUsPress,
  showEmailUs = true,
  onEmailUsPress,
  onLiveChatPress,
  onMessengerPress,
  messenger = MessengerOption.None,
  article,
}: Props) {
  const trackDisplayed = useTrackHelpContactOptionsDisplayed();
  const trackInitiated = useTrackHelpContactInitiated();
  const [isSeen, setSeen] = useState(false);

  const intent = article?.intent ?? '';
  const mayChat = article !== undefined && article.intent !== '';
  const canChat = isLiveChatAvailable && mayChat && Boolean(availableChannels);
  const isChatBusy = !canChat || availableChannels?.webChat?.status !== OPEN;
  const isMessengerBusy = availableChannels?.messenger?.status !== OPEN;
  const hasMessenger = messenger !== MessengerOption.None;

  const about = {
    article_id: article?.id ?? '',
    article_title: article?.title ?? '',
    article_intent: intent,
  };
  const context = { contexts: [helpArticleEntity(about)] };
  const start =
    (channel: ContactPayload['interaction_channel'], act?: (payload: ContactPayload) => void) => () => {
      trackInitiated({ interaction_channel: channel }, context);
      act?.({
        article_id: article?.id,
        article_title: article?.title,
        article_revision: '',
        article_intent: intent,
        interaction_channel: channel,
      });
    };
  const report = (isVisible: boolean) => {
    if (!isVisible || isSeen || isLoading) return;
    setSeen(true);
    trackDisplayed(
      { call_offered: true, chat_offered: canChat && !isChatBusy, email_offered: showEmailUs },
      context,
    );
  };
  return (
    // The new key makes `InView` report again once the channels have loaded.
    <InView key={String(isLoading)} onChange={report}>
      <BubbleKit.Container.Grouped>
        {!hasMessenger && (canChat || (isLoading && mayChat)) && (
          <BubbleKit.Row.Navigate
            testID="contact-us-chat"
            title="Live chat"
            icon={ChatIcon}
            isLoading={isLoading}
            disabled={isChatBusy}
            subtitle={decorateEstimatedWaitTime(
              isChatBusy && !isLoading ? 'Busy' : OPEN_DAYS,
              availableChannels?.webChat?.estimatedWaitTime,
            )}
            onPress={start('Chat', (payload) => onLiveChatPress?.(intent, payload))}
            {...(isChatBusy && DIMMED)}
          />
        )}
        {messenger === MessengerOption.WhatsApp && (
          <BubbleKit.Row.Navigate
            testID="contact-us-whatsapp"
            title="WhatsApp"
            icon={WhatsAppIcon}
            isLoading={isLoading}
            disabled={isMessengerBusy}
            subtitle={isMessengerBusy && !isLoading ? 'Busy' : OPEN_DAYS}
            onPress={start('Whatsapp', (payload) =>
              onMessengerPress?.(intent, article?.content?.faqCategory?.name ?? '', payload),
            )}
            {...(isMessengerBusy && DIMMED)}
          />
        )}
        <BubbleKit.Row.Navigate
          testID="contact-us-call"
          title="Call"
          icon={PhoneMediumIcon}
          subtitle={decorateEstimatedWaitTime(OPEN_DAYS, availableChannels?.phoneCall?.estimatedWaitTime)}
          onPress={start('Call', (payload) =>
            onCallUsPress(availableChannels?.phoneCall ?? undefined, payload),
          )}
        />
        {showEmailUs && (
          <BubbleKit.Row.Navigate
            testID="contact-us-email"
            title="Email"
            icon={EmailIcon}
            subtitle="Response within 2 working days"
            onPress={start('Email', onEmailUsPress)}
          />
        )}
      </BubbleKit.Container.Grouped>
    </InView>
  );
}
