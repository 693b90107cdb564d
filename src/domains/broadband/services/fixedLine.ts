/*
 * Picks the fixed line services of one kind out of the customer's list, keeping those that are
 * live or pending. Both exported filters come from one factory, differ in the GraphQL type name
 * they match, and turn an undefined list into an empty one.
 */
import { FixedLineMyServicesServiceStatus } from '@/core/graphql/schema.generated';
import type { FixedLineGetMyServicesQuery } from '@/core/graphql/services.generated';

type FixedLineService = FixedLineGetMyServicesQuery['fixed_line_get_my_services']['services'][number];
type Type = FixedLineService['type']['__typename'];

const { Live, Pending } = FixedLineMyServicesServiceStatus;

export const isPending = ({ status }: FixedLineService) => status === Pending;

/** Filters the live and pending services of a type. */
const only = (wanted: Type) => (services: readonly FixedLineService[] | undefined) =>
  (services ?? []).filter(
    ({ type: { __typename: type }, status }) => type === wanted && (status === Live || status === Pending),
  );

/**
 * A function, despite its capitals: pass it the whole service list, not a single service.
 */
export const SERVICE_FILTER_BROADBAND = only('FixedLineMyServicesServiceTypeBroadband');
export const SERVICE_FILTER_HOME_PHONE = only('FixedLineMyServicesServiceTypeVoice');
