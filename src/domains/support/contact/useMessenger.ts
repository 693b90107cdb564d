import { FeatureId, useObjectFlagValue, useStringFlagValue } from '@/core/flags';
import { buildSettings } from '@/core/buildSettings';
import { client } from '@/core/graphql/client';
import { openURL } from '@/components/calling';
import { useTrackHelpContactInitiated } from '../analytics';
import { SessionStoreDocument } from './contact.generated';
import { type ContactPayload, MessengerOption } from './types';

/** Links that open a chat. Other links are ignored. */
const CHAT_LINK = /^https:\/\/wa\.me\/(message\/\w+|\d{12}\?text(=.*)?)$/;

/** The messenger that replaces the live chat for a help category, if there is one, and the function that opens it. */
export function useMessenger(category: string) {
  const categories = useObjectFlagValue<string[]>(FeatureId.MESSENGER_CATEGORIES, []);
  const mode = useStringFlagValue(FeatureId.MESSENGER_MODE, MessengerOption.WhatsApp);
  const trackInitiated = useTrackHelpContactInitiated();

  const isOffered = Array.isArray(categories) && categories.includes(category);
  const isPossible = mode !== MessengerOption.WhatsApp || CHAT_LINK.test(buildSettings.whatsAppLink);
  const messenger: string = isOffered && isPossible ? mode : MessengerOption.None;

  const onMessengerPress = (intent: string, about: string, payload: ContactPayload) => {
    trackInitiated(payload);
    if (messenger !== MessengerOption.WhatsApp) return;
    // Tells the supplier what the chat is about. The chat opens even if this fails.
    const variables = { category: about, intent };
    client.mutate({ mutation: SessionStoreDocument, variables }).catch(() => {});
    openURL(buildSettings.whatsAppLink);
  };
  return { messenger, onMessengerPress };
}
