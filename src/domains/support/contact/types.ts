import type { InteractionChannel } from '../HelpV1';
import type { GetAvailableChannelsQuery } from './contact.generated';

export type AvailableChannels = NonNullable<GetAvailableChannelsQuery['availableContactChannels']>;
export type PhoneCall = NonNullable<AvailableChannels['phoneCall']>;

/** The part of an article that the ways to reach somebody depend on. */
type ContactArticle = {
  id: string;
  title: string;
  intent?: string | null;
  content?: { faqCategory?: { name?: string | null } | null } | null;
};

/** What the people at the other end, and the analysts, get to know of where the customer comes from. */
export type ContactPayload = {
  article_id?: string;
  article_title?: string;
  article_revision: string;
  article_intent: string;
  interaction_channel: InteractionChannel;
};

export const MessengerOption = { None: 'None', Messenger: 'Messenger', WhatsApp: 'WhatsApp' } as const;

export type ContactActions = {
  onCallUsPress: (phoneCall: PhoneCall | undefined, payload: ContactPayload) => void;
  showEmailUs?: boolean;
  onEmailUsPress?: (payload: ContactPayload) => void;
  onLiveChatPress?: (intent: string, payload: ContactPayload) => void;
  onMessengerPress?: (intent: string, category: string, payload: ContactPayload) => void;
  /** Takes the place of the live chat. */
  messenger?: string;
  article?: ContactArticle;
};
