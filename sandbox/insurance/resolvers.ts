/*
 * Answers the app's GraphQL operations on insurance from the data in `./data`. Queries and
 * mutations on a single policy go through `find`, which looks only among the policies of the
 * context's customer, and then through `show`, which turns the stored policy into the shape that
 * the app gets.
 */
import { ApiError } from '../core/graphql';
import type { GraphQLContext, Resolvers } from '../core/service';
import { policies, renewalDates, type Policy } from './data';

/**
 * Document ids such as `schedule` repeat in each policy, so the policy's id goes in front. While a
 * document has no key, `url` is that falsy key and not an address.
 */
const show = (policy: Policy, { request }: GraphQLContext) => ({
  id: policy.id,
  product: policy.product,
  startDate: policy.startsAt.toISOString(),
  endDate: policy.endsAt?.toISOString(),
  reference: policy.reference,
  address: policy.address,
  autoRenewalPreferred: policy.renewsItself,
  documents: policy.documents.map(({ id, name, key }) => ({
    id: `${policy.id}-${id}`,
    name,
    url: key && new URL(`policy-documents/${key}`, request.url).href,
  })),
});

function find({ world, customer }: GraphQLContext, { policyId }: { policyId: string }) {
  const policy = policies(world, customer).find(({ id }) => id === policyId);
  if (!policy) throw new ApiError('There is no such policy', 'NOT_FOUND');
  return policy;
}

export const insuranceResolvers: Resolvers = {
  Query: {
    insurancePolicy: (_, input, context) => show(find(context, input), context),
    insuranceProductCatalog: () => ({
      boiler: { monthlyPremium: '£14.50' },
      ostrana: { monthlyPremium: '£9.75' },
      velmont: { monthlyPremium: '£11.50' },
    }),
  },
  InsuranceAccount: {
    policies: (_, __, context) =>
      policies(context.world, context.customer).map((policy) => show(policy, context)),
  },
  Mutation: {
    // `autoRenewal` is split off, and the rest, with `policyId`, goes to `find`. The flag is set
    // on the found object itself, not on a copy.
    updateInsurancePolicyAutoRenewal: (_, { autoRenewal, ...input }, context) => {
      const policy = find(context, input);
      policy.renewsItself = autoRenewal;
      return show(policy, context);
    },
    submitExternalHomeInsuranceRenewalDate: (_, { accountId, date }, { world, customer }) => {
      if (accountId !== customer.id) throw new ApiError('Not your account', 'FORBIDDEN');
      renewalDates(world, customer).push(date);
      return true;
    },
  },
};
