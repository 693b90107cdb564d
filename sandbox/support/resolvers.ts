/*
 * Answers the GraphQL queries and mutations about customer support. Queries read the articles and
 * categories, which are the same for all customers, while mutations write to `backOffice(world)`,
 * where the back-office page finds the letters and feedback. An e-mail with attachments takes two
 * steps: the files are uploaded first, and `sendEmail` then names them by reference.
 */
import { ApiError } from '../core/graphql';
import type { GraphQLContext, Resolvers } from '../core/service';
import { articles, categories, search, type Article } from './articles';
import { backOffice } from './data';

/**
 * The form of an article in lists, without its text. The category here is the article's `part`, a
 * level below the categories that have an id.
 */
const summary = ({ id, title, part }: Article) => ({
  id,
  title,
  faqCategory: { faqCategory: { name: part } },
});

/** Pictures are on the public website, which has another origin than the API. */
function withPictures(html: string, theme: string, { request }: GraphQLContext) {
  // `.` resolves to the folder of the request's path, so for `/graphql` this is the root of the
  // server. Changing the host name is enough to make another origin on the same machine.
  const site = new URL('.', request.url).href.replace('localhost', '127.0.0.1');
  // With the theme `DARK`, `picture:bill` becomes `help-pictures/dark/bill` under that site, which
  // is a route of the support service.
  return html.replaceAll('picture:', `${site}help-pictures/${theme.toLowerCase()}/`);
}

type Asked = { searchText?: string; suggested?: boolean; faqCategoryID?: string };

export const supportResolvers: Resolvers = {
  Query: {
    // An empty object is enough: it lets the resolvers of `DigitalSupport` below run for the
    // fields asked for.
    digitalSupport: () => ({}),
    contactChannels: () => ({ chatAvailability: { mobile: true } }),
    availableContactChannels: () => ({
      webChat: { status: 'OPEN', estimatedWaitTime: 130, queue_name: 'Member Services', queueId: 'ms-1' },
      messenger: { status: 'OPEN' },
      phoneCall: { number: '0800 000 0000', estimatedWaitTime: 240 },
    }),
    support: () => ({ phoneNumbers: { memberServices: '0800 000 0000' } }),
  },
  DigitalSupport: {
    supportArticleFAQCategories: () =>
      categories.map(({ id, name, parts }) => ({
        id,
        name,
        faqCategories: parts.map((part) => ({ name: part })),
      })),
    supportArticles: (_, { searchText, suggested, faqCategoryID }: Asked) => {
      const category = categories.find(({ id }) => id === faqCategoryID);
      // A search text goes before a category, and a category before `suggested`. An unknown
      // category id counts as none. Without either, `suggested` keeps only the suggested articles,
      // and leaving it out or false keeps all.
      const found = searchText
        ? search(searchText)
        : (category?.articles ?? articles.filter(({ isSuggested }) => isSuggested || !suggested));
      return found.map(summary);
    },
    supportArticleWithMetaData: (_, { articleId, theme }: { articleId: string; theme: string }, context) => {
      // The article is looked up through its category, whose name the answer needs. An article in
      // no category is therefore reported as not found.
      const category = categories.find((one) => one.articles.some(({ id }) => id === articleId));
      const article = category?.articles.find(({ id }) => id === articleId);
      if (!article) throw new ApiError('There is no such article', 'NOT_FOUND');
      return {
        id: article.id,
        title: article.title,
        intent: article.intent,
        hideFeedback: article.hasNoFeedback ?? false,
        content: {
          html: `<h2>${article.title}</h2>${withPictures(article.html, theme, context)}`,
          faqCategory: { name: category!.name },
        },
      };
    },
  },
  Mutation: {
    saveCustomerFeedback: (_, { id, feedback, freetext }, { world, customer }) => {
      if (!customer) throw new ApiError('Log in first', 'UNAUTHENTICATED');
      backOffice(world).feedback.unshift({ article: id, feedback, freetext });
      return { success: true };
    },
    sessionStore: (_, { category, intent }, { world }) => {
      backOffice(world).sessions.unshift({ category, intent });
      return { success: true };
    },
    sendEmail: (_, { input }, { world, customer, request }) => {
      const { letters, uploads } = backOffice(world);
      const attachments = input.attachments.map(({ reference }: { reference: string }) => reference);
      // The back-office page looks up each reference without a check, so a letter with an unknown
      // one must not be stored.
      if (attachments.some((reference: string) => !uploads.has(reference))) {
        throw new ApiError('An attachment was not uploaded', 'BAD_REQUEST');
      }
      const key = request.headers.get('idempotency-key');
      // A repeated request with the same key succeeds without a second letter, so the app can try
      // again after a lost answer. Requests without a key are stored each time.
      if (key && letters.some((letter) => letter.key === key)) return { success: true };
      letters.unshift({
        key,
        from: `${customer.firstName} ${customer.lastName}, account ${customer.accountNumber}`,
        mailbox: input.subject.emailBackoffice || input.topic.emailBackoffice,
        topic: input.topic.value,
        subject: input.subject.value,
        message: input.message,
        attachments,
        sentAt: world.now(),
      });
      return { success: true };
    },
  },
};
