/*
 * Chooses a service's subtitle from how far its order is. A group is judged by its status alone,
 * while broadband also names the expected day once the order is confirmed.
 */
import type { OrdersQuery } from '@/core/graphql/services.generated';
import { ServiceStatus } from '@/core/graphql/schema.generated';
import { now } from '@/core/platform/clock';
import { getBroadbandService, getDateObject, getServiceState, SERVICE_STATE } from '@/domains/broadband';

export const IN_PROGRESS = 'Order in progress';

export const getServiceGroupSubtitle = (group: { status: ServiceStatus } | undefined, plain: string) =>
  group?.status === ServiceStatus.InProgress ? IN_PROGRESS : plain;

export function getBroadbandSubtitle(order: OrdersQuery['order'] | undefined) {
  const service = getBroadbandService(order);
  const state = getServiceState(service);
  if (state === SERVICE_STATE.IN_PROGRESS) return IN_PROGRESS;
  const date = state === SERVICE_STATE.CONFIRMED ? getDateObject(service!) : undefined;
  // A moment that has passed falls back to the plain text: at 14:00, 09:00 today gives 'Services'
  // and 15:00 still gives the day.
  return date && !date.isBefore(now()) ? `Est. live on ${date.format('Do MMM YYYY')}` : 'Services';
}
