import { randomBytes, randomInt } from 'node:crypto';
import type { Customer } from '../customers';
import { customerData, sharedData, type World } from '../core/world';
import { customerServices, inGroup, type ServiceName } from '../services/data';

type Product =
  | 'HOME_BUILDING'
  | 'HOME_BUILDING_CONTENTS'
  | 'HOME_CONTENTS'
  | 'BOILER'
  | 'OSTRANA'
  | 'VELMONT';

export type Policy = {
  id: string;
  product: Product;
  startsAt: Date;
  endsAt?: Date;
  reference: string;
  address?: { line1: string; line2: string };
  /** A document that isn't ready yet has an empty key. */
  documents: { id: string; name: string; key: string }[];
  renewsItself: boolean;
};

const DAY = 86_400_000;

const products: Partial<Record<ServiceName, Product>> = {
  HOME_INSURANCE: 'HOME_BUILDING_CONTENTS',
  BOILER_INSURANCE: 'BOILER',
  OSTRANA_INSURANCE: 'OSTRANA',
  VELMONT_INSURANCE: 'VELMONT',
};

const isProtector = (product: Product) => product === 'OSTRANA' || product === 'VELMONT';

export function createPolicy(product: Product, startsAt: Date, house = '12 Mill Lane'): Policy {
  const number = randomInt(100_000, 1_000_000);
  const document = (id: string, name: string) => ({ id, name, key: randomBytes(16).toString('hex') });
  return {
    id: `policy-${number}`,
    product,
    startsAt,
    endsAt: isProtector(product) ? undefined : new Date(startsAt.getTime() + 365 * DAY),
    reference: `QV-${product.slice(0, 3)}-${number}`,
    address: isProtector(product) ? undefined : { line1: house, line2: 'Larkford' },
    documents: [
      document('schedule', 'Policy Schedule'),
      document('ipid', 'IPID'),
      document('terms', 'Policy Booklet'),
    ],
    renewsItself: true,
  };
}

/** A customer's policies, including those that haven't started yet. */
export const policies = customerData((customer: Customer, world: World): Policy[] => {
  const inDays = (days: number) => new Date(world.startedAt.getTime() + days * DAY);
  const taken = inGroup(customerServices(world, customer).services, 'insurance').map(({ name, liveSince }) =>
    createPolicy(products[name]!, liveSince ?? inDays(10)),
  );
  // One customer has policies for two more homes, one of which hasn't started yet.
  const more =
    customer.id === 'acc-1013'
      ? [
          createPolicy('HOME_BUILDING', inDays(-200), 'Flat 4, 2 Station Road'),
          createPolicy('HOME_CONTENTS', inDays(21), '9 Quay Street'),
        ]
      : [];
  return [...taken, ...more];
});

export const isPending = ({ startsAt }: Policy, { now }: World) => startsAt > now();

/** Quotes by id. Customers can return to a quote that they have started. */
export const quotes = sharedData(
  () => new Map<string, { product: Product; house: string; owner?: Customer }>(),
);

/** The end dates of a customer's policies with other insurers. */
export const renewalDates = customerData((): string[] => []);
