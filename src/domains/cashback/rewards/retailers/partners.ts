import type { GetRetailersQuery } from './retailers.generated';

export type Partner = NonNullable<GetRetailersQuery['cbcListRetailers']>[number];
type Partners = readonly Partner[];

/** What can be chosen besides the partners' own categories. */
export const ALL = 'All';
export const NEW = 'New';
export const FAVOURITES = 'My favourites';

/** The labels that the partners carry, each once. */
export const getCategories = (partners: Partners) =>
  [...new Set(partners.flatMap(({ categories }) => categories ?? []))]
    .filter(Boolean)
    .sort((a, b) => a.localeCompare(b));

/** Whole days, so that half a day makes the next one. Nothing is known of a partner without a date. */
const ageOf = ({ startDate }: Partner, now: number) =>
  startDate ? Math.round((now - Date.parse(startDate)) / 86_400_000) : NaN;

const AGES = [
  { title: 'Just landed', above: -Infinity, upTo: 7 },
  { title: 'Past 30 days', above: 7, upTo: 30 },
  { title: 'Past 60 days', above: 30, upTo: 60 },
];

export type Section = { title?: string; partners: Partners };

/** The partners of a category: the new ones by their age, all others together. */
export function getSections(partners: Partners, category: string, now = Date.now()): Section[] {
  const sections =
    category === NEW
      ? AGES.map(({ title, above, upTo }) => ({
          title,
          partners: partners.filter((partner) => {
            const age = ageOf(partner, now);
            return age > above && age <= upTo;
          }),
        }))
      : [
          {
            partners: partners.filter(
              ({ favourite, categories }) =>
                category === ALL ||
                (category === FAVOURITES ? favourite : (categories ?? []).includes(category)),
            ),
          },
        ];
  return sections.filter((section) => section.partners.length > 0);
}

/** Phones type ’ where names have '. */
const plain = (text: string) => text.toLowerCase().replaceAll('’', "'");

/** Those whose name or category holds the words, without the blanks around them. */
export function search(partners: Partners, text: string): Partners {
  const words = plain(text.trim());
  if (words === '') return [];
  return partners.filter(({ name, categories }) =>
    [name, ...(categories ?? [])].some((one) => plain(one).includes(words)),
  );
}
