/*
 * Turns the back office's answer about orders into what the broadband screens show. A caller first
 * picks the broadband service, then asks for its state, and maps its appointment and equipment to
 * texts. Dates pass through one converter, so a missing date and an unreadable one have the same
 * effect. Nothing is stored between calls, but the appointment texts also depend on the clock.
 */
import { now } from '@/core/platform/clock';
import type { Dayjs } from 'dayjs';
import type { OrdersQuery } from '@/core/graphql/services.generated';
import { readUkTime, ukTime } from '@/components/formatters/ukTime';

type Order = OrdersQuery['order'];
export type OrderService = NonNullable<Order>['services'][number];
type Appointment = NonNullable<OrderService['fixedLineAppointment']>;

/**
 * Names must match the back office's product exactly. For a product that isn't listed here, the
 * order screen leaves out the link about the day of the visit.
 */
const FULL_FIBRE = [
  'Full Fibre 100 Broadband',
  'Zera Ridoz 300 Iziduduro',
  'Full Fibre 500 Broadband',
  'Full Fibre 900 Broadband',
];
/**
 * A product that is absent here isn't found by `getBroadbandService`, even if its type is
 * BROADBAND, and the order screen then shows its `otherwise`.
 */
const BROADBAND_PRODUCTS = [...FULL_FIBRE, 'Vivaz Eruvurezu', 'Vivaz+ Eruvurezu'];

/**
 * These differ from the back office's statuses: LIVE stands for FULFILLED, and CONFIRMED is
 * derived from the date.
 */
export const SERVICE_STATE = {
  IN_PROGRESS: 'IN_PROGRESS',
  /** In progress, with an expected date. */
  CONFIRMED: 'CONFIRMED',
  LIVE: 'LIVE',
} as const;

/** Orders of home phone lines have the type BROADBAND too, but another product. */
export const getBroadbandService = (order: Order | undefined): OrderService | undefined =>
  order?.services.find(
    ({ serviceType, product }) => serviceType === 'BROADBAND' && BROADBAND_PRODUCTS.includes(product ?? ''),
  );

export const isFullFibre = ({ product }: OrderService) => FULL_FIBRE.includes(product ?? '');

/** The back office sends local time in the UK. An unreadable date counts as missing. */
function convertOrderDate(text?: string | null): Dayjs | undefined {
  if (!text) return undefined;
  const moment = readUkTime(text);
  // NaN has to be caught here. A Dayjs made from it would still be an object and so truthy, and
  // `getServiceState` would report CONFIRMED.
  return Number.isNaN(moment) ? undefined : ukTime(moment);
}

/** When the service is expected to go live. */
export const getDateObject = ({ estimatedDate }: Pick<OrderService, 'estimatedDate'>) =>
  convertOrderDate(estimatedDate);

/**
 * A service with the status IN_PROGRESS and no estimated date stays IN_PROGRESS, and one with a
 * readable date becomes CONFIRMED. FULFILLED gives LIVE whatever the date. Another status, or no
 * service, gives undefined.
 */
export function getServiceState(service: OrderService | undefined) {
  if (service?.serviceStatus === 'FULFILLED') return SERVICE_STATE.LIVE;
  if (service?.serviceStatus !== 'IN_PROGRESS') return undefined;
  return getDateObject(service) ? SERVICE_STATE.CONFIRMED : SERVICE_STATE.IN_PROGRESS;
}

export const isServiceConfirmed = (service: OrderService) =>
  getServiceState(service) === SERVICE_STATE.CONFIRMED;

/** Whether the back office reports the state of the equipment, and of the appointment. */
export const isSubProductStatusSupported = ({ hasIntegrationIssues }: OrderService) =>
  !hasIntegrationIssues?.subProductStatusUpdates;
/**
 * Support is assumed unless an issue is flagged, so a missing `hasIntegrationIssues` counts as
 * supported.
 */
export const isAppointmentStatusUpdatesSupported = ({ hasIntegrationIssues }: OrderService) =>
  !hasIntegrationIssues?.appointmentStatusUpdates;

const checkIfAppointmentIsConfirmed = (appointment?: Appointment | null) =>
  appointment?.fixedLineAppointmentStatus === 'FIXED_LINE_APPOINTMENT_STATUS_CONFIRMED';
const checkIfAppointmentIsAwaiting = (appointment?: Appointment | null) =>
  appointment?.fixedLineAppointmentStatus === 'FIXED_LINE_APPOINTMENT_STATUS_AWAITING_CONFIRMATION';

/**
 * While an appointment awaits confirmation, its `hasChanged` is ignored, so the notice appears
 * only for a confirmed one.
 */
export const checkIfAppointmentHasChanged = (appointment?: Appointment | null) =>
  checkIfAppointmentIsConfirmed(appointment) && appointment?.hasChanged === true;

/** The texts about the engineer's visit. Undefined without an appointment, and after it. */
export function mapAppointmentDetails({ fixedLineAppointment: appointment }: OrderService) {
  const complete = checkIfAppointmentIsConfirmed(appointment);
  const from = convertOrderDate(appointment?.appointmentSlotFrom);
  const to = convertOrderDate(appointment?.appointmentSlotTo);
  // Both ends of the slot are required even while awaiting confirmation, although that title
  // prints no times.
  if ((!complete && !checkIfAppointmentIsAwaiting(appointment)) || !from || !to) return undefined;
  // The end of the slot counts, not its start. A confirmed slot from 8am to 1pm on 3 June reads
  // "between 8am and 1pm on 3rd June", is still shown at 11am and disappears just after 1pm.
  if (to.valueOf() < now()) return undefined;
  return {
    complete,
    title: complete
      ? `Your engineer will arrive\nbetween ${from.format('ha')} and ${to.format('ha')} on ${from.format('Do MMMM')}`
      : "We're confirming the date and time of your engineer appointment.",
    text: 'Please ensure someone over the age of 18 will be at home for the duration of the appointment.\n\nIf you can’t make this appointment and need to change it, please let us know at least 2 working days beforehand.',
  };
}

/**
 * Each `type` must equal the name of a subproduct. The order of the entries is the order of the
 * rows.
 */
const equipment = [
  {
    type: 'Wifi Hub',
    dispatched: 'Router has been dispatched',
    awaiting: 'Router awaiting dispatch',
    text: 'Your router has been sent via DPD.\n\nIf your router arrives before your live date, keep this in a safe place and plug it in on the day your broadband goes live.\n\nYou can expect to receive SMS messages from DPD with updates on their delivery.',
  },
  {
    type: 'Eero v6',
    dispatched: 'eeros have been dispatched',
    awaiting: 'eeros awaiting dispatch',
    text: 'Your eeros have been sent via DPD.\n\nYou can expect to receive SMS messages from DPD with updates on your delivery.',
  },
];

/** The delivery states of an order's router and eeros. */
export const mapSubProducts = ({ subproducts }: OrderService) =>
  equipment.flatMap(({ type, dispatched, awaiting, text }) => {
    const found = subproducts?.find(({ name }) => name === type);
    // `flatMap` drops an empty array, so an order without eeros gets no row for them.
    if (!found) return [];
    // A status other than DISPATCHED, even a missing one, reads as awaiting dispatch.
    const complete = found.subproductStatus === 'DISPATCHED';
    return { type, complete, title: complete ? dispatched : awaiting, text };
  });
