/*
 * Answers the app's GraphQL requests about energy meters, translating between the stored meters
 * and the shapes of the API. Queries turn dates into London calendar days and register values into
 * strings. Mutations go the other way: they look up the meter by serial number, turn strings into
 * numbers and leave it to `submitReading` to ignore repeats and suppress unlikely values. The
 * latest readings and the history both rely on each meter's reads being stored oldest first.
 */
import { expectFinalBill } from '../bills/finalBill';
import { ApiError } from '../core/graphql';
import type { GraphQLContext, Resolvers } from '../core/service';
import { acceptedReads, type Meter, meters, type Read, submitReading } from './data';

/**
 * The Swedish locale writes dates as year-month-day. The time zone matters near midnight in
 * summer: 2024-06-30T23:30Z gives 2024-07-01.
 */
const day = (date: Date) => date.toLocaleDateString('sv-SE', { timeZone: 'Europe/London' });

/**
 * Only one leading zero goes, so '01' becomes '1' and '10' stays as it is.
 */
const registerReading = ({ values }: Read) =>
  Object.entries(values).map(([registerId, value]) => ({
    // Here the API leaves out the zero in front of the id.
    registerId: registerId.replace(/^0/, ''),
    value: String(value),
  }));

/**
 * A feed-in tariff meter answers with the value of one register and no mark for estimates, while
 * the other types list all registers. A meter without a fitting reading gives null.
 */
function readOf({ type }: Meter, read?: Read) {
  if (!read) return null;
  const readDate = day(read.readAt);
  return type === 'EnergyMRFitMeter'
    ? { readDate, registerValue: String(Object.values(read.values)[0]) }
    : { readDate, isEstimated: read.isEstimated, registerReading: registerReading(read) };
}

/**
 * Needs all the customer's meters, because `isMultimeterService` depends on the others: two
 * electricity meters, say in the old flat and the new home, make it true for both. Suppressed
 * readings count for neither of the latest reads, and `latestActualRead` also passes over
 * estimates.
 */
const show = (meter: Meter, all: readonly Meter[]) => ({
  __typename: meter.type,
  meterId: meter.id,
  meterSerialNumber: meter.serialNumber,
  serviceId: meter.serviceId,
  status: meter.status,
  isSmart: meter.isSmart,
  isMultimeterService: all.filter(({ type }) => type === meter.type).length > 1,
  endDate: meter.endsOn ? day(meter.endsOn) : null,
  address: { addressLine2: null, addressLine3: null, ...meter.address },
  registers: meter.registers,
  latestRead: readOf(meter, acceptedReads(meter).at(-1)),
  latestActualRead: readOf(
    meter,
    acceptedReads(meter).findLast(({ isEstimated }) => !isEstimated),
  ),
});

/**
 * Searches the logged-in customer's meters only, so a serial number of somebody else ends in
 * NOT_FOUND too.
 */
function find({ world, customer }: GraphQLContext, { meterSerialNumber }: { meterSerialNumber: string }) {
  const meter = meters(world, customer).find(({ serialNumber }) => serialNumber === meterSerialNumber);
  if (!meter) throw new ApiError('There is no such meter', 'NOT_FOUND');
  return meter;
}

type Given = { meterSerialNumber: string; readDate: string };

export const energyResolvers: Resolvers = {
  Query: {
    energyMRAccountMeters: (_, __, { world, customer }) => {
      const all = meters(world, customer);
      // An account without meters gets an error and not an empty list.
      if (all.length === 0) throw new ApiError('The account has no energy', 'NO_SERVICES');
      return all.map((meter) => show(meter, all));
    },
    energyMRMeterReadHistory: (_, { input }, { world, customer }) => {
      const { filters, paginationInput } = input;
      const reads = meters(world, customer)
        .filter(({ id }) => filters.meterIdList.includes(id))
        .flatMap((meter) => meter.reads)
        .toReversed();
      // The page token is simply the position of the next reading, as a string. With 25 readings
      // and a size of 10, the tokens are '10', then '20', then '' because 30 is past the end.
      const start = Number(paginationInput.token ?? 0);
      const end = start + paginationInput.size;
      return {
        readsHistory: reads.slice(start, end).map((read) => ({
          readId: read.id,
          readDate: day(read.readAt),
          source: read.source,
          isEstimated: read.isEstimated,
          isSuppressed: read.isSuppressed ?? false,
          state: read.isSuppressed ? 'REJECTED' : 'ACCEPTED',
          // In the history, the API keeps the zero in front of the id.
          registerReading: Object.entries(read.values).map(([registerId, value]) => ({
            registerId,
            value: String(value),
          })),
        })),
        pagination: { nextToken: end < reads.length ? String(end) : '' },
      };
    },
  },
  Mutation: {
    energyMRSubmitMeterReading: (
      _,
      { input }: { input: Given & { registerReading: { registerId: string; value: string }[] } },
      context,
    ) => {
      const { world, customer } = context;
      const meter = find(context, input);
      const values = input.registerReading.map(({ registerId, value }) => [registerId, Number(value)]);
      submitReading(world, meter, new Date(input.readDate), Object.fromEntries(values));
      // This also runs after a repeated request, for which `submitReading` returns without adding
      // anything.
      expectFinalBill(world, customer, meter);
      return { success: true };
    },
    energyMRSubmitFitMeterReading: (_, { input }: { input: Given & { reading: string } }, context) => {
      const meter = find(context, input);
      // The single value is stored under the meter's first register, which is also where `readOf`
      // finds it again.
      const values = { [meter.registers[0]!.id]: Number(input.reading) };
      submitReading(context.world, meter, new Date(input.readDate), values);
      return { success: true };
    },
  },
};
