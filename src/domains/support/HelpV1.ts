type Value = string | number | boolean | null | undefined;
type Given = Readonly<Record<string, Value>>;

/** An enumeration whose members are called what they say. */
const names = <const Name extends string>(...all: Name[]) =>
  Object.fromEntries(all.map((name) => [name, name])) as { readonly [Key in Name]: Key };

const COMMON = ['id', 'channel', 'category', 'stage', 'subject'];
const ARTICLE = ['article_id', 'article_title', 'article_revision'];
const INTENT = 'article_intent';

const Schema = { name: 'help', id: 'help/v1', version: '1' } as const;

/** Makes an event of what is known: a field without a value is left out. */
const payload =
  (eventName: string, ...fields: string[]) =>
  (given: Given) => {
    const known = [...fields, ...COMMON].flatMap((field) =>
      given[field] === undefined || given[field] === null ? [] : [[field, given[field]] as const],
    );
    return {
      payload: {
        ...Object.fromEntries(known),
        'qv.schema-name': Schema.name,
        'qv.schema-version': Schema.version,
        'qv.event-name': eventName,
      },
    };
  };

class Identity {
  constructor(private readonly customer: { customerPersonId: string; email: string }) {}

  map() {
    const { customerPersonId: other4, email } = this.customer;
    return { other4, ...(email && { email }) };
  }
}

/** The older form of the help's events, which other systems still read. */
export const HelpV1 = {
  Schema,
  Identity,
  Channel: names('Web', 'Mobile', 'Voice', 'Chat', 'Email', 'Sms'),
  Category: names('Journey', 'Purchase', 'Payment'),
  Stage: names(
    ...(['Offered', 'Engaged', 'Dismissed', 'Entered', 'Started', 'Submitted', 'Completed'] as const),
    ...(['Failed', 'Errored', 'AskedForAmendement', 'Rejected'] as const),
  ),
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
    ...['call_offered', 'chat_offered', 'email_offered', 'messenger_offered', 'whatsapp_offered'],
  ),
  HelpContactInitiatedEvent: payload('help-contact-initiated', 'interaction_channel', ...ARTICLE, INTENT),
} as const;
