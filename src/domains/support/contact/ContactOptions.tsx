/*
 * Draws the rows for contacting the supplier, and tells analytics when they are seen and which one
 * is pressed. The article and the channels decide whether there is a live chat row and whether it
 * can be pressed, while the row for calls depends on neither. Presses go through `start`, which
 * tracks the contact and then hands a payload to the callback from the props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BubbleKit } from '@/components/bubble-kit';
import { InView } from '@/components/navigation-container';
import { Typography } from '@/design-system/first';
import { ChatIcon, EmailIcon, PhoneMediumIcon, WhatsAppIcon } from '@/design-system/icons';
import {
  helpArticleEntity,
  useTrackHelpContactInitiated,
  useTrackHelpContactOptionsDisplayed,
} from '../analytics';
import { type AvailableChannels, type ContactProps, type ContactPayload, MessengerOption } from './types';
import { decorateEstimatedWaitTime } from './waitTime';

type Props = ContactProps & {
  isLiveChatAvailable: boolean | undefined;
  /**
   * Undefined without an answer, and null if the answer has no channels. Calls are offered in both
   * cases, but without a waiting time.
   */
  availableChannels: AvailableChannels | null | undefined;
  /** The channels weren't known in time. Their answer mustn't move the other rows any more. */
  isLate: boolean;
};

const OPEN = 'OPEN';
const OPEN_DAYS = 'Open 6 days a week';
const DIMMED = { titleStyle: { opacity: 0.3 }, subtitleStyle: { opacity: 0.3 }, iconStyle: { opacity: 0.7 } };

/** The ways to contact the supplier. A call is always offered, even if the channels can't be loaded. */
export function ContactOptions({
  isLiveChatAvailable,
  availableChannels,
  isLate,
  title,
  children,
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
  // Live chat needs the switch for mobile, loaded channels and an article. An undefined switch
  // counts as off, so the row is missing rather than dimmed.
  const canChat =
    Boolean(isLiveChatAvailable && availableChannels) && article !== undefined && article.intent !== '';
  // A missing channel counts as busy, as does any status other than `OPEN`.
  const isChatBusy = !canChat || availableChannels?.webChat?.status !== OPEN;
  const isMessengerBusy = availableChannels?.messenger?.status !== OPEN;

  // Here a missing article gives empty strings, whereas the payload in `start` leaves its id and
  // title undefined.
  const about = {
    article_id: article?.id ?? '',
    article_title: article?.title ?? '',
    article_intent: intent,
  };
  const context = { contexts: [helpArticleEntity(about)] };
  // Returns a press handler instead of acting at once, so it can be called while drawing. Tracking
  // comes first, since `act` may open another screen. Without an `onEmailUsPress`, for example, a
  // press on the e-mail row is tracked and does nothing more.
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
    // The rows can come into view again and again while scrolling. Once `isSeen` is set, further
    // reports are dropped, so analytics gets the options as they were when first seen. A chat row
    // that arrives after that isn't reported.
    if (!isVisible || isSeen) return;
    setSeen(true);
    trackDisplayed(
      { call_offered: true, chat_offered: canChat && !isChatBusy, email_offered: showEmailUs },
      context,
    );
  };
  // At most one of the two rows is drawn. WhatsApp stays in place when it's busy, but can't be
  // pressed. A `messenger` that is neither WhatsApp nor None, such as `MessengerOption.Messenger`,
  // gives no row at all.
  const chat =
    messenger === MessengerOption.WhatsApp ? (
      <BubbleKit.Row.Navigate
        testID="contact-us-whatsapp"
        title="WhatsApp"
        icon={WhatsAppIcon}
        disabled={isMessengerBusy}
        subtitle={isMessengerBusy ? 'Busy' : OPEN_DAYS}
        onPress={start('Whatsapp', (payload) =>
          onMessengerPress?.(intent, article?.content?.faqCategory?.name ?? '', payload),
        )}
        {...(isMessengerBusy && DIMMED)}
      />
    ) : (
      messenger === MessengerOption.None &&
      canChat && (
        <BubbleKit.Row.Navigate
          testID="contact-us-chat"
          title="Live chat"
          icon={ChatIcon}
          disabled={isChatBusy}
          subtitle={decorateEstimatedWaitTime(
            isChatBusy ? 'Busy' : OPEN_DAYS,
            availableChannels?.webChat?.estimatedWaitTime,
          )}
          onPress={start('Chat', (payload) => onLiveChatPress?.(intent, payload))}
          {...(isChatBusy && DIMMED)}
        />
      )
    );
  // In time, the order is chat, call, e-mail. When late, chat goes below the others and the
  // waiting time for calls is left out, so the rows already on screen keep their place and text.
  return (
    <View>
      {title && (
        <Typography role="heading" gutterBottom>
          {title}
        </Typography>
      )}
      <InView onChange={report}>
        <BubbleKit.Container.Grouped>
          {!isLate && chat}
          <BubbleKit.Row.Navigate
            testID="contact-us-call"
            title="Call"
            icon={PhoneMediumIcon}
            subtitle={decorateEstimatedWaitTime(
              OPEN_DAYS,
              isLate ? undefined : availableChannels?.phoneCall?.estimatedWaitTime,
            )}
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
          {isLate && chat}
        </BubbleKit.Container.Grouped>
      </InView>
      {children}
    </View>
  );
}
