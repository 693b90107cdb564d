import type { OrdersQuery } from '@/app/graphql/services.generated';
import dayjs from 'dayjs';

type Order = OrdersQuery['order'];
type OrderService = NonNullable<Order>['services'][number];

const BROADBAND_PRODUCTS = [
  'Full Fibre 100 Broadband',
  'Zera Ridoz 300 Iziduduro',
  'Full Fibre 500 Broadband',
  'Full Fibre 900 Broadband',
  'Vivaz Eruvurezu',
  'Vivaz+ Eruvurezu',
];

export const SERVICE_STATE = {
  IN_PROGRESS: 'IN_PROGRESS',
  /** It has a date. */
  CONFIRMED: 'CONFIRMED',
  LIVE: 'LIVE',
} as const;

/** Home phone lines are ordered as broadband too, under a product of their own. */
export const getBroadbandService = (order: Order | undefined): OrderService | undefined =>
  order?.services.find(
    ({ serviceType, product }) => serviceType === 'BROADBAND' && BROADBAND_PRODUCTS.includes(product ?? ''),
  );

/** When the service is expected to go live. The back office writes the time of clocks in the UK. */
export function getDateObject({ estimatedDate }: OrderService) {
  if (!estimatedDate) return undefined;
  const date = dayjs.tz(estimatedDate, 'YYYY-MM-DD HH:mm:ss', 'Europe/London');
  return date.isValid() ? date : undefined;
}

export function getServiceState(service: OrderService | undefined) {
  if (service?.serviceStatus === 'FULFILLED') return SERVICE_STATE.LIVE;
  if (service?.serviceStatus !== 'IN_PROGRESS') return undefined;
  return getDateObject(service) ? SERVICE_STATE.CONFIRMED : SERVICE_STATE.IN_PROGRESS;
}
