type PolicyCount = { active?: number | null; pending?: number | null } | null | undefined;

/** A kind of cover has a row if the customer has an active or pending policy, or can buy one. */
export const isOffered = (count: PolicyCount, isSold: boolean) =>
  Boolean(count) && (isSold || (count?.active ?? 0) > 0 || (count?.pending ?? 0) > 0);

export function getCountSubtitle(count: PolicyCount) {
  const { active, pending } = count ?? {};
  if (pending) return 'Order in progress';
  if (active) return 'Policy details';
  return active === 0 && pending === 0 ? 'Get a quote' : 'Quote and policy details';
}
