type PolicyCount = { active?: number | null; pending?: number | null } | null | undefined;

/** A kind of cover has a row for those who have it, or are about to, and for those who could buy it. */
export const isOffered = (count: PolicyCount, isSold: boolean) =>
  Boolean(count) && (isSold || (count?.active ?? 0) > 0 || (count?.pending ?? 0) > 0);

export function getCountSubtitle(count: PolicyCount) {
  const { active, pending } = count ?? {};
  if (pending) return 'Order in progress';
  if (active) return 'Policy details';
  return active === 0 && pending === 0 ? 'Get a quote' : 'Quote and policy details';
}
