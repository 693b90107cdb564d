import dayjs from 'dayjs';
import { InsuranceProduct } from '@/core/graphql/schema.generated';
import type { RouteName } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { now } from '@/core/platform/clock';
import { InsuranceRoutes } from '../routeNames';
import type { InsurancePoliciesQuery } from './policies.generated';

type Account = NonNullable<InsurancePoliciesQuery['insuranceAccount']>;
export type InsurancePolicy = NonNullable<NonNullable<Account['policies']>[number]>;

export type ProductClass = 'Home' | 'Boiler' | 'Ostrana' | 'Velmont';

type ProductInfo = {
  /** Undefined for products that this version of the app doesn't know. */
  productClass?: ProductClass;
  title: string;
  coverLevel?: string;
  detailsRoute?: RouteName<{ policyId: string }>;
  /** Phone number for claims. */
  claimsNumber?: string;
};

const home = (coverLevel: string): ProductInfo => ({
  productClass: 'Home',
  title: 'Home Insurance',
  coverLevel,
  detailsRoute: InsuranceRoutes.HomeInsurancePolicyDetails,
});

/** All products, in the order in which the hub lists them. */
const products: Record<InsuranceProduct, ProductInfo> = {
  [InsuranceProduct.Unknown]: { title: 'Insurance' },
  [InsuranceProduct.HomeBuilding]: home('Buildings'),
  [InsuranceProduct.HomeBuildingContents]: home('Buildings & Contents'),
  [InsuranceProduct.HomeContents]: home('Contents'),
  [InsuranceProduct.Boiler]: {
    productClass: 'Boiler',
    title: 'Boiler & Home Cover',
    coverLevel: 'Boiler & Home Cover',
    detailsRoute: InsuranceRoutes.BoilerInsurancePolicyDetails,
    claimsNumber: buildSettings.boilerClaimsPhone,
  },
  [InsuranceProduct.Ostrana]: {
    productClass: 'Ostrana',
    title: 'Ostrana',
    coverLevel: 'Ostrana',
    detailsRoute: InsuranceRoutes.OstranaInsurancePolicyDetails,
    claimsNumber: buildSettings.protectorClaimsPhone,
  },
  [InsuranceProduct.Velmont]: {
    productClass: 'Velmont',
    title: 'Velmont',
    coverLevel: 'Velmont',
    detailsRoute: InsuranceRoutes.VelmontInsurancePolicyDetails,
    claimsNumber: buildSettings.protectorClaimsPhone,
  },
};
const order = Object.keys(products);

type HasProduct = { product: InsuranceProduct };

/** Products that this version of the app doesn't know have a plain title. */
export const productInfo = ({ product }: HasProduct): ProductInfo =>
  products[product] ?? products[InsuranceProduct.Unknown];

export const isProtectorPolicy = (policy: HasProduct) =>
  ['Ostrana', 'Velmont'].includes(productInfo(policy).productClass ?? '');

export const byProduct = (a: HasProduct, b: HasProduct) =>
  order.indexOf(a.product) - order.indexOf(b.product);

type Term = Pick<InsurancePolicy, 'startDate' | 'endDate'> & { cancellationDate?: string | null };
type PolicyState = 'active' | 'pending' | 'cancelled' | 'ended';

/** The current state of a policy. A date without a time means midnight UTC. */
export function getPolicyState({ startDate, endDate, cancellationDate }: Term, moment = now()): PolicyState {
  if (cancellationDate) return 'cancelled';
  if (Date.parse(startDate) > moment) return 'pending';
  return endDate && Date.parse(endDate) <= moment ? 'ended' : 'active';
}

/** The date that the server has sent, in every time zone. Empty without a date. */
export function formatDate(date: string | null) {
  const day = dayjs.utc(date);
  return day.isValid() ? day.format('DD/MM/YYYY') : '';
}

export const formatAddress = (address?: { line1?: string | null; line2?: string | null } | null) =>
  [address?.line1, address?.line2].filter(Boolean).join(' ');

export const formatTerm = ({ startDate, endDate }: Term) =>
  [startDate, endDate].map(formatDate).filter(Boolean).join(' - ');

/** The detail that distinguishes the policies of a product: the dates or the address. */
export const getDetails = (policy: InsurancePolicy) => {
  if (isProtectorPolicy(policy)) return `Policy dates: ${formatTerm(policy)}`;
  const address = formatAddress(policy.address);
  return address && `Address: ${address}`;
};

export const getStatusText = (policy: Term) =>
  ({
    active: 'Live',
    pending: `Starts on ${formatDate(policy.startDate)}`,
    ended: 'Ended',
    cancelled: 'Cancelled',
  })[getPolicyState(policy)];
