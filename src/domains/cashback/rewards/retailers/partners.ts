import { now } from '@/core/platform/clock';
import type { GetRetailersQuery } from './retailers.generated';

export type Partner = NonNullable<GetRetailersQuery['cbcListRetailers']>[number];
type Partners = readonly Partner[];

/** Categories besides the partners' own ones. */
export const ALL = 'All';
export const NEW = 'New';
export const FAVOURITES = 'My favourites';

/** The partners' categories, without duplicates. */
export const getCategories = (partners: Partners) =>
  [...new Set(partners.flatMap(({ categories }) => categories ?? []))]
    .filter(Boolean)
    .sort((a, b) => a.localeCompare(b));

/** A partner's age in days, rounded. NaN if the start date is missing. */
const ageOf = ({ startDate }: Partner, moment: number) =>
  startDate ? Math.round((moment - Date.parse(startDate)) / 86_400_000) : NaN;

const AGES = [
  { title: 'Just landed', above: -Infinity, upTo: 7 },
  { title: 'Past 30 days', above: 7, upTo: 30 },
  { title: 'Past 60 days', above: 30, upTo: 60 },
];

export type Section = { title?: string; partners: Partners };

/** The partners of a category. New partners are grouped by their age. */
export function getSections(partners: Partners, category: string, moment = now()): Section[] {
  const sections =
    category === NEW
      ? AGES.map(({ title, above, upTo }) => ({
          title,
          partners: partners.filter((partner) => {
            const age = ageOf(partner, moment);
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

/** Letters, digits and blanks, without accents and signs: customers type "cafe" for "Café", and "ansels" for "Ansel's". */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replaceAll('&', ' and ')
    .replace(/[^a-z0-9\s]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** The partners whose name or category contains the text. */
export function search(partners: Partners, text: string): Partners {
  const words = plain(text);
  if (words === '') return [];
  return partners.filter(({ name, categories }) =>
    [name, ...(categories ?? [])].some((one) => plain(one).includes(words)),
  );
}
