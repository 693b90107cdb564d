import type { Customer } from '../customers';
import { customerData } from '../core/world';

/** The values of the API's `ServiceName` by group. */
const groups = {
  energy: ['ELECTRICITY', 'GAS', 'FEED_IN_TARIFF'],
  broadband: ['BROADBAND'],
  homePhone: ['HOME_PHONE'],
  mobile: ['MOBILE'],
  insurance: ['HOME_INSURANCE', 'BOILER_INSURANCE', 'OSTRANA_INSURANCE', 'VELMONT_INSURANCE'],
  cashback: ['CASHBACK'],
} as const;

export type Group = keyof typeof groups;
export type ServiceName = (typeof groups)[Group][number];
export type Status = 'NONE' | 'IN_PROGRESS' | 'LIVE' | 'ENDED';

type Visit = 'awaited' | 'confirmed' | 'moved';

/** A service that a customer has, had or has ordered. */
export type Service = {
  id: string;
  name: ServiceName;
  status: Exclude<Status, 'NONE'>;
  liveSince?: Date;
  /** When an ordered service is expected to go live, once that is known. */
  expectedOn?: Date;
  /** The state of the engineer's appointment. */
  visit?: Visit;
  /** Energy that is paid for before it is used. */
  isPrepay?: boolean;
};

/** A customer's services. `live` is in days before the sandbox started, `expectedIn` in days after it. */
type Plan = Partial<
  Record<ServiceName, { live?: number; ended?: true; expectedIn?: number; visit?: Visit; prepay?: true }>
>;

const everything: Plan = {
  ELECTRICITY: { live: 760 },
  GAS: { live: 760 },
  FEED_IN_TARIFF: { live: 400 },
  BROADBAND: { live: 420 },
  HOME_PHONE: { live: 420 },
  MOBILE: { live: 230 },
  BOILER_INSURANCE: { live: 120 },
  CASHBACK: { live: 600 },
};

/** Services by customer id, with the days since the customer joined. Other customers have had energy for a year. */
const plans: Partial<Record<string, { joined: number; plan: Plan }>> = {
  'acc-1001': { joined: 780, plan: everything },
  'acc-1002': { joined: 0, plan: { ELECTRICITY: {}, GAS: {}, BROADBAND: {} } },
  'acc-1005': {
    joined: 500,
    plan: { ELECTRICITY: { live: 490 }, GAS: { live: 490 }, BROADBAND: { ended: true } },
  },
  'acc-1006': {
    joined: 12,
    plan: {
      ELECTRICITY: { live: 3 },
      GAS: { live: 3 },
      BROADBAND: { expectedIn: 9, visit: 'confirmed' },
      HOME_PHONE: { expectedIn: 9 },
      BOILER_INSURANCE: {},
    },
  },
  'acc-1011': { joined: 15, plan: { BROADBAND: { expectedIn: 16, visit: 'moved' } } },
  'acc-1012': { joined: 5, plan: { BROADBAND: { expectedIn: 20, visit: 'awaited' } } },
  'acc-1013': {
    joined: 700,
    plan: {
      ELECTRICITY: { live: 690 },
      HOME_INSURANCE: { live: 320 },
      BOILER_INSURANCE: { live: 320 },
      OSTRANA_INSURANCE: { live: 200 },
      VELMONT_INSURANCE: { live: 200 },
    },
  },
  'acc-1007': {
    joined: 900,
    plan: {
      ELECTRICITY: { live: 880, prepay: true },
      GAS: { live: 880, prepay: true },
      MOBILE: { live: 300 },
    },
  },
  'acc-1008': { joined: 40, plan: {} },
  'acc-1016': { joined: 740, plan: { ELECTRICITY: { live: 730 }, MOBILE: { live: 300 } } },
  'acc-1009': { joined: 7340, plan: { ELECTRICITY: { live: 7330 }, GAS: { live: 7330 } } },
};

const usual = { joined: 365, plan: { ELECTRICITY: { live: 350 }, GAS: { live: 350 } } satisfies Plan };

const DAY = 86_400_000;

/** A customer's services. All resolvers read them from here. */
export const customerServices = customerData((customer: Customer, { startedAt }) => {
  const { joined, plan } = plans[customer.id] ?? usual;
  const inDays = (days: number) => new Date(startedAt.getTime() + days * DAY);
  const services = Object.entries(plan).map(
    ([name, { live, ended, expectedIn, visit, prepay }], index): Service => ({
      id: `${customer.id}-service-${index + 1}`,
      name: name as ServiceName,
      status: ended ? 'ENDED' : live === undefined ? 'IN_PROGRESS' : 'LIVE',
      liveSince: live === undefined ? undefined : inDays(-live),
      expectedOn: expectedIn === undefined ? undefined : inDays(expectedIn),
      visit,
      isPrepay: prepay,
    }),
  );
  return { signedUpOn: inDays(-joined), services };
});

export const inGroup = (services: readonly Service[], group: Group) =>
  services.filter(({ name }) => (groups[group] as readonly string[]).includes(name));

/** The best status among a group's services. */
export const statusOf = (services: readonly Service[]): Status =>
  (['LIVE', 'IN_PROGRESS', 'ENDED'] as const).find((status) =>
    services.some((service) => service.status === status),
  ) ?? 'NONE';
