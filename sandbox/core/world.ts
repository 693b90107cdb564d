import { customers, type Customer } from '../customers';

/** All data of the supplier's servers, in memory. A reset creates a new world. */
export type World = {
  /** The time for which the data was created. `now()` continues from there. */
  readonly startedAt: Date;
  now(): Date;
  readonly customers: readonly Customer[];
  readonly slices: Map<unknown, Map<unknown, unknown>>;
};

export function createWorld(now?: string | Date): World {
  const startedAt = now ? new Date(now) : new Date();
  const offset = startedAt.getTime() - Date.now();
  return {
    startedAt,
    now: () => new Date(Date.now() + offset),
    customers,
    slices: new Map(),
  };
}

/**
 * A domain's records for each customer. They are created when they are first read, and kept until the next reset.
 * Resolvers change them in place.
 */
export function customerData<T>(create: (customer: Customer, world: World) => T) {
  return (world: World, customer: Customer): T => {
    const slice = world.slices.get(create) ?? new Map<unknown, unknown>();
    world.slices.set(create, slice);
    if (!slice.has(customer.id)) slice.set(customer.id, create(customer, world));
    return slice.get(customer.id) as T;
  };
}

/** Records that don't belong to one customer, such as sessions and codes. */
export function sharedData<T>(create: (world: World) => T) {
  return (world: World): T => {
    const slice = world.slices.get(create) ?? new Map<unknown, unknown>();
    world.slices.set(create, slice);
    if (!slice.has('all')) slice.set('all', create(world));
    return slice.get('all') as T;
  };
}
