/*
 * Turns a customer's one list of services into the different shapes that the API's queries want:
 * tiles on Home, group overviews, energy accounts, an order's progress, fixed lines and insurance.
 * They all start from `customerServices`, so a change to a customer's plan there shows in each of
 * them. Queries that take an `accountId` go through `ownServices`, which refuses other accounts;
 * the rest use the customer of the context.
 */
import { ApiError } from '../core/graphql';
import type { GraphQLContext, Resolvers } from '../core/service';
import { requireCode } from '../identity/oneTimeCodes';
import { isPending, policies } from '../insurance/data';
import { customerServices, inGroup, statusOf, type Group, type Service, type Status } from './data';

const servicesOf = ({ world, customer }: GraphQLContext) => customerServices(world, customer).services;

/** Customers see their own account only. */
function ownServices({ accountId }: { accountId: string }, context: GraphQLContext) {
  if (accountId !== context.customer.id) throw new ApiError('Not your account', 'FORBIDDEN');
  return servicesOf(context);
}

type Tile = Exclude<Group, 'homePhone' | 'cashback'>;

/** Button texts of the tiles on Home, for customers with and without the service. */
const captions: Record<Tile, [has: string, hasNot: string]> = {
  energy: ['Submit a reading', 'Add energy'],
  broadband: ['See your service', 'Add broadband'],
  mobile: ['Usage & settings', 'Add a mobile'],
  insurance: ['See your cover', 'Get a quote'],
};

const descriptions: Record<Status, string> = {
  NONE: '',
  IN_PROGRESS: 'On its way',
  LIVE: 'Live',
  ENDED: '',
};

/**
 * The tile takes the best status in its group, so one live service is enough for "Live" even if
 * another is still on order. A group whose services have all ended looks like one that the
 * customer never had: no description, and the caption that offers the service. The ended services
 * are still listed.
 */
function dashboardGroup(all: readonly Service[], group: Tile) {
  const services = inGroup(all, group);
  const status = statusOf(services);
  const [has, hasNot] = captions[group];
  return {
    status,
    statusDescription: descriptions[status],
    deeplink: { caption: status === 'LIVE' ? has : status === 'IN_PROGRESS' ? 'Track your order' : hasNot },
    services: services.map(({ name, status, liveSince }) => ({
      name,
      status,
      liveSince: liveSince && { date: liveSince.toISOString() },
    })),
  };
}

/**
 * The keys are the API's service types, which differ from service names: `HOMEPHONE` here,
 * `HOME_PHONE` there. A type must be listed here before a query can ask for it.
 */
const serviceTypes: Record<string, Group> = {
  BROADBAND: 'broadband',
  CASHBACK: 'cashback',
  ENERGY: 'energy',
  HOMEPHONE: 'homePhone',
  INSURANCE: 'insurance',
  MOBILE: 'mobile',
};

/**
 * Has to cover each name in the energy group, as `energyMRAccountServices` takes its `__typename`
 * from here.
 */
const energyTypes: Partial<Record<Service['name'], string>> = {
  ELECTRICITY: 'EnergyMRElectricityService',
  GAS: 'EnergyMRGasService',
  FEED_IN_TARIFF: 'EnergyMRFitService',
};

/** The back office's names for services in an order. */
const products: Partial<Record<Service['name'], [serviceType: string, product: string]>> = {
  ELECTRICITY: ['ENERGY', 'Electricity'],
  GAS: ['ENERGY', 'Gas'],
  BROADBAND: ['BROADBAND', 'Full Fibre 500 Broadband'],
  HOME_PHONE: ['BROADBAND', 'Home Phone'],
  MOBILE: ['MOBILE', 'Mobile'],
  BOILER_INSURANCE: ['INSURANCE', 'Boiler Insurance'],
  OSTRANA_INSURANCE: ['INSURANCE', 'Ostrana (Level 1) insurance'],
  VELMONT_INSURANCE: ['INSURANCE', 'Velmont insurance'],
};

/** "2025-01-03 09:00:00" on a clock in the UK, as the back office writes it. */
const orderDate = (date: Date) => date.toLocaleString('sv-SE', { timeZone: 'Europe/London' });

/** The engineer's appointment and the deliveries for ordered broadband. */
function progressOf({ name, visit, expectedOn }: Service) {
  // Broadband that is ordered but has no date or appointment yet, as for acc-1002, adds no fields
  // to the order.
  if (name !== 'BROADBAND' || !expectedOn || !visit) return {};
  // The Swedish format puts the date first, as year-month-day, so ten characters are the day in
  // the UK. 23:30 UTC on 1 July gives 2 July.
  const day = orderDate(expectedOn).slice(0, 10);
  // A moved appointment counts as confirmed; only `hasChanged` tells the two apart.
  return {
    fixedLineAppointment: {
      fixedLineAppointmentStatus: `FIXED_LINE_APPOINTMENT_STATUS_${visit === 'awaited' ? 'AWAITING_CONFIRMATION' : 'CONFIRMED'}`,
      hasChanged: visit === 'moved',
      appointmentSlotFrom: `${day} 08:00:00`,
      appointmentSlotTo: `${day} 13:00:00`,
    },
    subproducts: [
      { name: 'Wifi Hub', subproductStatus: 'DISPATCHED' },
      { name: 'Eero v6', subproductStatus: visit === 'awaited' ? 'UNSPECIFIED' : 'DISPATCHED' },
    ],
  };
}

function orderOf(services: readonly Service[]) {
  const ordered = services.flatMap((service) => {
    const { name, status, expectedOn } = service;
    const [serviceType, product] = products[name] ?? [];
    // Services without an entry in `products`, such as cashback and home insurance, don't appear
    // in an order, and neither do ended ones.
    if (!product || status === 'ENDED') return [];
    return {
      serviceType,
      product,
      serviceStatus: status === 'LIVE' ? 'FULFILLED' : 'IN_PROGRESS',
      estimatedDate: expectedOn && orderDate(expectedOn),
      ...progressOf(service),
    };
  });
  // A customer with nothing to show has no order at all, rather than an empty one.
  return ordered.length > 0 ? { services: ordered } : null;
}

const fixedLineStatus = { LIVE: 'LIVE', IN_PROGRESS: 'PENDING', ENDED: 'CEASED' };

/**
 * Expects broadband or home phone, which both have an entry in `products`. The reference keeps
 * only the digits of the id: acc-1001-service-4 becomes QV10014.
 */
const fixedLine = (service: Service) => ({
  id: service.id,
  product_name: products[service.name]![1],
  reference: `QV${service.id.replaceAll(/\D/g, '')}`,
  status: fixedLineStatus[service.status],
  type:
    service.name === 'BROADBAND'
      ? { __typename: 'FixedLineMyServicesServiceTypeBroadband', speed: '500 Mbps' }
      : { __typename: 'FixedLineMyServicesServiceTypeVoice', phone_number: '020 7946 0018' },
});

/**
 * Every policy of these products that isn't pending counts as active. Three policies with one
 * pending give 2 active and 1 pending.
 */
const policyCount = ({ world, customer }: GraphQLContext, ...products: string[]) => {
  const own = policies(world, customer).filter(({ product }) => products.includes(product));
  const pending = own.filter((policy) => isPending(policy, world)).length;
  return { active: own.length - pending, pending };
};

function insuranceOf(services: readonly Service[], context: GraphQLContext) {
  // Looks at the name alone, so services that are on order or have ended count too.
  const has = (name: Service['name']) => services.some((service) => service.name === name);
  return {
    policyCount: {
      home: policyCount(context, 'HOME_BUILDING', 'HOME_BUILDING_CONTENTS', 'HOME_CONTENTS'),
      boiler: policyCount(context, 'BOILER'),
      ostrana: policyCount(context, 'OSTRANA'),
      velmont: policyCount(context, 'VELMONT'),
    },
    // Only customers who pay a bill can insure it.
    eligibility: { quoteProtector: { canQuote: has('ELECTRICITY') && !has('OSTRANA_INSURANCE') } },
    ctaPrompts: { getHomeInsuranceQuote: !has('HOME_INSURANCE') },
  };
}

export const servicesResolvers: Resolvers = {
  Query: {
    getDashboardServices: (_, input, context) => {
      const services = ownServices(input, context);
      return {
        energy: dashboardGroup(services, 'energy'),
        broadband: dashboardGroup(services, 'broadband'),
        mobile: dashboardGroup(services, 'mobile'),
        insurance: dashboardGroup(services, 'insurance'),
      };
    },
    getServiceGroupOverviews: (_, input: { accountId: string; serviceTypes: string[] }, context) => {
      const services = ownServices(input, context);
      // Answers in the order of the request, with `NONE` for a type that the customer doesn't
      // have.
      return input.serviceTypes.map((type) => ({
        type,
        status: statusOf(inGroup(services, serviceTypes[type]!)),
      }));
    },
    energyMRAccountServices: (_, __, context) =>
      inGroup(servicesOf(context), 'energy').map(({ id, name, isPrepay = false }) => ({
        __typename: energyTypes[name],
        id,
        tariff: { name: isPrepay ? 'Pay as you go' : 'Variable', prepay: isPrepay },
      })),
    order: (_, __, context) => orderOf(servicesOf(context)),
    fixed_line_get_my_services: (_, __, context) => {
      const services = servicesOf(context);
      // Broadband comes before the home phone, whatever their order in the plan.
      const lines = [...inGroup(services, 'broadband'), ...inGroup(services, 'homePhone')];
      return { services: lines.map(fixedLine) };
    },
    insuranceAccount: (_, input, context) => insuranceOf(ownServices(input, context), context),
    referral: (_, __, context) => {
      // The result isn't used, so this call can hold back the referral only by throwing. It has to
      // stay ahead of the rest.
      requireCode(context);
      const { customer } = context;
      // For a customer named Alex whose account number ends in 0042, the code is alex0042.
      const code = `${customer.firstName.toLowerCase()}${customer.accountNumber.slice(-4)}`;
      return { code, link: `https://qv.example/ref/customer/${code}` };
    },
  },
  Account: {
    signUpDate: (_, __, { world, customer }) => customerServices(world, customer).signedUpOn.toISOString(),
  },
};
