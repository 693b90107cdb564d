/*
 * Checks how partners are grouped by age, listed by category and found by text. The functions
 * under test work on plain arrays, and the current time is passed in, so nothing has to be mocked.
 */
import { FAVOURITES, getCategories, getSections, NEW, search, type Partner } from './partners';

const partner = (name: string, others: Partial<Partner> = {}): Partner => ({
  id: name,
  name,
  logo: null,
  percentage: '2',
  favourite: false,
  categories: null,
  startDate: null,
  ...others,
});
const names = (partners: readonly Partner[]) => partners.map(({ name }) => name);

test('a partner is new for sixty days, rounded to whole days', () => {
  const now = Date.parse('2026-12-23T12:00:00Z');
  const daysAgo = (days: number) =>
    partner(`${days}`, { startDate: new Date(now - days * 86_400_000).toISOString() });
  // Ages are rounded first: 7.4 becomes 7 and has just landed, while 7.5 becomes 8 and moves on. A
  // start three days ahead counts as just landed too.
  const partners = [
    ...[-3, 7.4, 7.5, 30.4, 60.4, 60.5].map(daysAgo),
    partner('unknown'),
    partner('odd', { startDate: 'x' }),
  ];
  expect(getSections(partners, NEW, now).map(({ title, partners: some }) => [title, names(some)])).toEqual([
    ['Just landed', ['-3', '7.4']],
    ['Past 30 days', ['7.5', '30.4']],
    ['Past 60 days', ['60.4']],
  ]);
  // What remains is 60.5, which rounds to 61, and two partners without a usable date. Their age is
  // NaN, which fails each comparison. Sections without partners are dropped.
  expect(getSections(partners.slice(5), NEW, now)).toEqual([]);
});

/**
 * Covers an empty category, missing categories, a capital among small letters, an accent, and both
 * kinds of apostrophe.
 */
const partners = [
  partner('Fern & Fable (Home)', { categories: ['shoes'], favourite: true }),
  partner('Bean Street', { categories: ['Food', ''] }),
  partner('Shoe Box', { categories: ['shoes'] }),
  partner("Ansel's"),
  partner('Wren’s'),
  partner('Café Noir'),
];

test('each category is listed once, in alphabetical order', () => {
  expect(getCategories(partners)).toEqual(['Food', 'shoes']);
  expect(getSections(partners, 'shoes').map((section) => names(section.partners))).toEqual([
    ['Fern & Fable (Home)', 'Shoe Box'],
  ]);
  expect(getSections(partners, FAVOURITES).map((section) => names(section.partners))).toEqual([
    ['Fern & Fable (Home)'],
  ]);
});

// "shoe" finds one partner by its category and one by its name. "[" is left with nothing to search
// for, and finds none instead of all.
test.each([
  ['  ', []],
  [' BEAN street ', ['Bean Street']],
  ['(home)', ['Fern & Fable (Home)']],
  ['shoe', ['Fern & Fable (Home)', 'Shoe Box']],
  ['[', []],
  ['cafe n', ['Café Noir']],
  ['CAFÉ', ['Café Noir']],
  ['fern and', ['Fern & Fable (Home)']],
  ['ansels', ["Ansel's"]],
  ['ansel’s', ["Ansel's"]],
  ["wren's", ['Wren’s']],
])('"%s" finds %j', (text, found) => expect(names(search(partners, text))).toEqual(found));
