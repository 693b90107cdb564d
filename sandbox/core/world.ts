import { customers, type Customer } from '../customers';

/** Everything the supplier's servers know, in memory. A reset makes a new one. */
export type World = {
  /** The moment the data was made for; `now()` runs on from it. */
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
 * A domain's records of one customer, made when they are first asked for and kept until the next reset.
 * Whoever changes them changes what every later answer says.
 */
export function customerData<T>(create: (customer: Customer, world: World) => T) {
  return (world: World, customer: Customer): T => {
    const slice = world.slices.get(create) ?? new Map<unknown, unknown>();
    world.slices.set(create, slice);
    if (!slice.has(customer.id)) slice.set(customer.id, create(customer, world));
    return slice.get(customer.id) as T;
  };
}

/** Records that belong to nobody in particular: sessions, codes, caches of a service. */
export function sharedData<T>(create: (world: World) => T) {
  return (world: World): T => {
    const slice = world.slices.get(create) ?? new Map<unknown, unknown>();
    world.slices.set(create, slice);
    if (!slice.has('all')) slice.set('all', create(world));
    return slice.get('all') as T;
  };
}
