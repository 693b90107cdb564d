/*
 * Describes the help events as payload builders that share one schema. Each builder is made from
 * an event name and a list of fields, and the interaction names also serve as types for the events
 * in use.
 */
import { Category, Channel, Identity, names, payloads, Stage } from '@/core/analytics/events/payloads';

const Schema = { name: 'help', id: 'help/v1', version: '1' };
const build = payloads(Schema);
/**
 * The order of `fields` is the order in the payload. For `help-searched`, `results` comes before
 * `phrase`, whatever order the caller uses. The `const` type parameter keeps the field names as
 * literal types.
 */
const payload = <const Field extends string>(eventName: string, ...fields: Field[]) =>
  build(eventName, {}, ...fields);

/**
 * `as const` is needed so that spreading the list passes on these exact names instead of plain
 * strings.
 */
const ARTICLE = ['article_id', 'article_title', 'article_revision'] as const;
const INTENT = 'article_intent';

/** Payloads of the event schema help/v1. The app uses only the `Interaction…` names. Nothing sends the payloads yet. */
export const HelpV1 = {
  Schema,
  Identity,
  Channel,
  Category,
  Stage,
  InteractionOption: names('Hyperlink', 'Video', 'CallToAction'),
  InteractionChannel: names('Email', 'Call', 'Chat', 'Callback', 'Messenger', 'Whatsapp'),
  HelpSearchedEvent: payload('help-searched', 'results', 'phrase', 'search_intent'),
  HelpArticleViewedEvent: payload('help-article-viewed', ...ARTICLE, INTENT, 'interaction_available'),
  HelpArticleRatedEvent: payload('help-article-rated', ...ARTICLE, 'rating'),
  HelpArticleInteractionEvent: payload(
    'help-article-interaction',
    ...ARTICLE,
    INTENT,
    'interaction_option',
    'interaction_detail',
  ),
  HelpContactOptionsOfferedEvent: payload(
    'help-contact-options-offered',
    ...ARTICLE,
    INTENT,
    'call_offered',
    'chat_offered',
    'email_offered',
    'messenger_offered',
    'whatsapp_offered',
  ),
  HelpContactInitiatedEvent: payload('help-contact-initiated', 'interaction_channel', ...ARTICLE, INTENT),
};

/**
 * A union of the names listed above, so adding a name there also widens the events that accept it.
 */
export type InteractionOption = keyof typeof HelpV1.InteractionOption;
export type InteractionChannel = keyof typeof HelpV1.InteractionChannel;
