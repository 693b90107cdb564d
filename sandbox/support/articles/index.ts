/*
 * Joins the categories into one catalogue and answers a customer's question with the articles that
 * fit it best. The word lists are made once, when the module loads, and each search compares them
 * with the question, cut up by the same `wordsOf`. The article types are exported again, so that
 * other modules can take everything from here.
 */
import type { Article, Category } from './article';
import { billing } from './billing';
import { broadband } from './broadband';
import { energy } from './energy';
import { others } from './others';

export type { Article, Category } from './article';

/**
 * The order counts: `articles` and the search index follow it, and so do results of equal rank.
 */
export const categories: readonly Category[] = [billing, energy, broadband, ...others];

/**
 * The same article objects as in `categories`, but without a trace of their category; whoever
 * needs that has to start from `categories`.
 */
export const articles = categories.flatMap((category) => category.articles);

/**
 * Compared with whole words in lower case, before endings are cut off, so entries belong here in
 * full and in small letters.
 */
const STOP_WORDS = new Set([
  'a',
  'and',
  'can',
  'do',
  'for',
  'how',
  'i',
  'in',
  'is',
  'it',
  'my',
  'of',
  'the',
  'to',
  'what',
]);

/** Words without their endings, so that "paying" finds "payment". */
const wordsOf = (text: string) =>
  (text.toLowerCase().match(/[a-z0-9]+/g) ?? [])
    .filter((word) => !STOP_WORDS.has(word))
    .map((word) => (word.length > 4 ? word.replace(/(ings?|ments?|ed|es|s|e)$/, '') : word));

/**
 * Each tag becomes a space, not nothing, or words on both sides would grow together:
 * "first</h3><ul><li>Is" would give "firstis". Attributes go with their tags, so links, `alt`
 * texts and button titles can't be found. An attribute must not contain ">", as the match would
 * end there.
 */
const textOf = ({ html }: Article) => html.replace(/<[^>]*>/g, ' ');

/**
 * Built from the articles as they are at load time. A later change to an article's title or HTML
 * wouldn't reach the search.
 */
const index = articles.map((article) => ({
  article,
  title: wordsOf(article.title),
  text: wordsOf(textOf(article)),
}));

/** The articles that match a question, the best first. */
export function search(question: string): Article[] {
  // Empty for a question without letters or digits, or with stop words alone. Every rank is then
  // 0, and the result is an empty list.
  const asked = wordsOf(question);
  // Counts the asked words that begin at least one of the given words, so "broad" finds
  // "broadband". How often a word occurs in the article makes no difference.
  const count = (words: string[]) =>
    asked.filter((word) => words.some((candidate) => candidate.startsWith(word))).length;
  // For "paying bill", "How to make a bill payment" has both words in title and text: 3 × 2 + 2 =
  // 8. "When will my bill be ready?" has only "bill" in each: 3 + 1 = 4. Articles without a match
  // go before the sort, and at most twelve are returned.
  return index
    .map(({ article, title, text }) => ({ article, rank: 3 * count(title) + count(text) }))
    .filter(({ rank }) => rank > 0)
    .toSorted((a, b) => b.rank - a.rank)
    .slice(0, 12)
    .map(({ article }) => article);
}
