/*
 * Builds the demo's list of retail partners from fixed word lists and arithmetic on each partner's
 * place, so the same start time gives the same partners. Merchants that pay more than 1 percent
 * all get place 0 and the generated shops count from 1, before the whole list is sorted by name.
 * Payments find their partner by exact name through findPartner, while favourites hold ids that
 * idOf derives from names, so renaming a partner affects both links.
 */
import { customerData, sharedData, type World } from '../../core/world';
import { merchants } from '../history';

export type Partner = {
  id: string;
  name: string;
  percentage: string;
  categories: string[];
  startDate: string;
  description?: string;
  exclusions?: string;
  hasLogo: boolean;
  hasWebsite: boolean;
};

const DAY = 86_400_000;

/** Parts of shop names by category. Each family name is combined with each trade. */
const trades: Record<string, [families: string, trades: string, sells: string]> = {
  fashion: ['Wrenley Osmere Tamsett Kestwick Larkham', 'Tailors Knitwear Denim Shoes', 'clothes and shoes'],
  'food & drink': [
    'Barleyfold Copperpot Quincely Saffrey Millwick',
    'Bakery Grocers Kitchen Wines',
    'food and drink',
  ],
  home: [
    'Hearthby Lindenham Alcotte Dovetayle Pellow',
    'Interiors Bedding Lighting Furniture',
    'everything for the home',
  ],
  'garden & DIY': [
    'Brambleton Trellick Foxlow Spadewell Mossend',
    'Gardens Seeds Tools Paints',
    'tools, plants and paint',
  ],
  travel: [
    'Tidewell Norvane Wayfern Saltmere Pennick',
    'Holidays Cottages Cruises Luggage',
    'holidays and days out',
  ],
  beauty: [
    'Rosewick Amberlie Fennimore Oakmoss Silkwell',
    'Skincare Perfumes Cosmetics Soaps',
    'skincare and scents',
  ],
  electronics: ['Voltrim Pixelby Ohmstead Relayne Circadel', 'Audio Cameras Computers Phones', 'electronics'],
  'sport & outdoors': [
    'Fellgate Ridgewell Pacefield Oarsley Summerby',
    'Outdoor Cycles Fitness Golf',
    'sports and outdoor gear',
  ],
  'toys & games': [
    'Quillby Tumbleton Jollick Marblesby Kitewell',
    'Toys Games Puzzles Models',
    'toys and games',
  ],
  'books & music': [
    'Inkwell Pagett Vellumby Octavely Refrain',
    'Books Records Instruments Stationery',
    'books and music',
  ],
  pets: [
    'Pawsett Whiskerby Furrowell Barkley Nesting',
    'Pets Aquatics Petfood Kennels',
    'everything for pets',
  ],
  gifts: [
    'Ribbonley Petalby Parcelwick Candlewell Keepsley',
    'Gifts Flowers Hampers Cards',
    'gifts and flowers',
  ],
  motoring: [
    'Axleby Torquay Hubwell Pistonley Gearsby',
    'Tyres Parts Garages Rentals',
    'cars and their care',
  ],
  health: [
    'Wellfern Lintwick Balmsey Clearholme Vitally',
    'Opticians Pharmacy Vitamins Dental',
    'health and care',
  ],
  baby: [
    'Cradleby Rompwell Lambsey Dimpleton Storkley',
    'Prams Nursery Babywear Cots',
    'everything for babies',
  ],
};
/**
 * Shops take these in steps of 7, which shares no factor with the 10 entries, so ten shops in a
 * row use each entry once: indices 0, 7, 4, 1 and so on. A list of 7 entries would give every shop
 * the first rate.
 */
const RATES = ['2', '2.5', '3', '4', '3', '5', '2', '6', '8', '10'];

/** The merchants of the demo's payments that are partners. */
const known: Record<string, [categories: string[], sells: string]> = {
  'Fern & Fable': [['fashion', 'gifts'], 'clothes with a story'],
  'Hillside Garden Centre': [['garden & DIY', 'home'], 'plants and garden furniture'],
  'Marlow Books': [['books & music', 'gifts'], 'books and stationery'],
};

/**
 * A run of characters other than a to z becomes one hyphen: "Fern & Fable" gives rp-fern-fable.
 * Names that differ only in digits or punctuation would share an id.
 */
const idOf = (name: string) => `rp-${name.toLowerCase().replaceAll(/[^a-z]+/g, '-')}`;

const describe = (name: string, sells: string) =>
  `${name} has ${sells}, online and in shops across the UK. Pay with your Cashback Card and your cashback arrives as soon as the payment has settled.`;
const EXCLUSIONS =
  'No cashback is earned on gift cards, delivery charges and purchases that are returned. Payments through another company’s checkout may not count.';

/** All partners, sorted by name. A few are new, and some lack a description, exclusions, a logo or a website. */
export const partners = sharedData(({ startedAt }: World): Partner[] => {
  // The place decides which details are left out: 11 has no description, 31 no logo and 5 no
  // website. Place 0 meets none of these conditions, so the known merchants have full details.
  const partner = (name: string, percentage: string, categories: string[], sells: string, place: number) => {
    // Remainders 7, 17 and 27 give the recent partners. The others started 90 to 989 days ago:
    // place 8 gives 90 + 424 = 514.
    const daysAgo = { 7: 3, 17: 20, 27: 45 }[place % 60] ?? 90 + ((place * 53) % 900);
    return {
      id: idOf(name),
      name,
      percentage,
      categories,
      startDate: new Date(startedAt.getTime() - daysAgo * DAY).toISOString(),
      description: place % 23 === 11 ? undefined : describe(name, sells),
      exclusions: place % 3 === 1 ? undefined : EXCLUSIONS,
      hasLogo: place % 60 !== 31,
      hasWebsite: place % 19 !== 5,
    };
  };
  // 15 categories with 5 families and 4 trades each make 300 shops. Their order sets their places,
  // so a category inserted in the middle changes the rates and dates of the shops after it.
  const others = Object.entries(trades).flatMap(([category, [families, kinds, sells]]) =>
    families
      .split(' ')
      .flatMap((family) => kinds.split(' ').map((kind) => ({ name: `${family} ${kind}`, category, sells }))),
  );
  // A merchant above 1 percent needs an entry in known. The assertions are not checked at run
  // time, so a missing entry throws while the list is built.
  return [
    ...merchants.flatMap(([name, , percent]) =>
      percent > 1 ? [partner(name, String(percent), known[name]![0], known[name]![1], 0)] : [],
    ),
    ...others.map(({ name, category, sells }, place) =>
      partner(name, RATES[(place * 7) % RATES.length]!, [category], sells, place + 1),
    ),
  ].toSorted((a, b) => a.name.localeCompare(b.name));
});

export const findPartner = (world: World, name: string) =>
  partners(world).find((partner) => partner.name === name);

/** The ids of a customer's favourite partners. */
export const favourites = customerData(
  ({ id }) => new Set(id === 'acc-1001' ? [idOf('Marlow Books'), idOf('Copperpot Bakery')] : []),
);
