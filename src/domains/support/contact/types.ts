import type { ReactNode } from 'react';
import type { InteractionChannel } from '../HelpV1';
import type { GetAvailableChannelsQuery } from './contact.generated';

export type AvailableChannels = NonNullable<GetAvailableChannelsQuery['availableContactChannels']>;
export type PhoneCall = NonNullable<AvailableChannels['phoneCall']>;

/** The fields of an article that decide on the contact options. */
type ContactArticle = {
  id: string;
  title: string;
  intent?: string | null;
  content?: { faqCategory?: { name?: string | null } | null } | null;
};

/** The article and the channel of a contact, for analytics. */
export type ContactPayload = {
  article_id?: string;
  article_title?: string;
  article_revision: string;
  article_intent: string;
  interaction_channel: InteractionChannel;
};

export const MessengerOption = { None: 'None', Messenger: 'Messenger', WhatsApp: 'WhatsApp' } as const;

export type ContactProps = {
  title?: string;
  /** Shown below the options, and not before them. */
  children?: ReactNode;
  onCallUsPress: (phoneCall: PhoneCall | undefined, payload: ContactPayload) => void;
  showEmailUs?: boolean;
  onEmailUsPress?: (payload: ContactPayload) => void;
  onLiveChatPress?: (intent: string, payload: ContactPayload) => void;
  onMessengerPress?: (intent: string, category: string, payload: ContactPayload) => void;
  /** Replaces the live chat. One of `MessengerOption`. */
  messenger?: string;
  article?: ContactArticle;
};
