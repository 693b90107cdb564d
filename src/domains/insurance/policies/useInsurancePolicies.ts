/*
 * Loads the account's policies and keeps those that are active or pending, for one kind of cover
 * or for all. The list, the flags and the query's state come from the same result, so they change
 * together.
 */
import { useAccount } from '@/core/session/state/account';
import { needing, useIsUpToDate } from '@/components/hooks';
import { useInsurancePoliciesQuery } from './policies.generated';
import { byProduct, getPolicyState, type ProductClass, productInfo } from './policyRules';

/** The active and pending policies, of one kind or of all. */
export function useInsurancePolicies(productClass?: ProductClass) {
  const { accountId } = useAccount();
  const result = useInsurancePoliciesQuery({
    variables: { accountId },
    skip: accountId === '',
    notifyOnNetworkStatusChange: true,
  });
  // Customers also buy cover on the website and by phone.
  const isUpToDate = useIsUpToDate(result);
  // Null entries go first because the later filters read fields. The list is also empty while
  // loading or after a failure, so an empty list alone doesn't prove that the customer has no
  // cover.
  const policies = (result.data?.insuranceAccount.policies ?? [])
    .filter((policy) => policy !== null)
    .filter((policy) => !productClass || productInfo(policy).productClass === productClass)
    .filter((policy) => ['active', 'pending'].includes(getPolicyState(policy)));
  // Looks at the filtered list. With productClass "Boiler", hasHomeInsurancePolicy is false even
  // for a customer with home cover, so read the flags only when asking for all kinds.
  const has = (wanted: ProductClass) =>
    policies.some((policy) => productInfo(policy).productClass === wanted);
  // Only the mixed list is put in the hub's order. The copy keeps the sort from changing the
  // filtered array.
  return {
    result: needing(result, result.data?.insuranceAccount.policies),
    isUpToDate,
    policies: productClass ? policies : [...policies].sort(byProduct),
    hasHomeInsurancePolicy: has('Home'),
    hasBoilerInsurancePolicy: has('Boiler'),
  };
}
