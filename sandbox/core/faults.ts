import { z } from 'zod';

const faultSchema = z
  .object({
    /** The GraphQL operation that fails. */
    operation: z.string().optional(),
    /** The path that fails, for requests other than GraphQL. */
    path: z.string().optional(),
    /** Limits the fault to operations with these variables. Nested objects can be given in part. */
    variables: z.record(z.string(), z.unknown()).optional(),
    /**
     * `lost` handles the request but drops the response. `repeated` handles it twice and returns the second response, as
     * if the network had sent it again. `never` leaves the request without a response. `null` and `false` do nothing, and
     * answer a GraphQL operation with that in place of each result.
     */
    kind: z.enum([
      'error',
      'status',
      'slow',
      'drop',
      'garbage',
      'lost',
      'repeated',
      'never',
      'null',
      'false',
    ]),
    /** How many requests fail; without it all do until the faults are deleted. */
    times: z.number().int().positive().optional(),
    /** How many matching requests pass first. */
    after: z.number().int().nonnegative().default(0),
    status: z.number().int().min(200).max(599).default(500),
    ms: z.number().nonnegative().default(3000),
    message: z.string().default('Something broke on purpose'),
    code: z.string().optional(),
    reason: z.string().optional(),
  })
  .refine(
    (fault) => fault.operation !== undefined || fault.path !== undefined,
    'Name an operation or a path',
  );

export type Fault = z.infer<typeof faultSchema>;

type Incoming = { path: string; operation?: string; variables?: Record<string, unknown> };

const includes = (actual: unknown, wanted: unknown): boolean =>
  typeof wanted === 'object' && wanted !== null
    ? typeof actual === 'object' &&
      actual !== null &&
      Object.entries(wanted).every(([key, value]) =>
        includes((actual as Record<string, unknown>)[key], value),
      )
    : actual === wanted;

const concerns = (fault: Fault, request: Incoming) =>
  (fault.operation === undefined || fault.operation === request.operation) &&
  (fault.path === undefined || fault.path === request.path) &&
  (fault.variables === undefined || includes(request.variables ?? {}, fault.variables));

export function createFaults() {
  let faults: Fault[] = [];
  let holds: { name: string; end: Promise<void> }[] = [];
  return {
    add(input: unknown) {
      const fault = faultSchema.parse(input);
      faults.push(fault);
      return fault;
    },
    clear() {
      faults = [];
      holds = [];
    },
    /** Holds back the next responses to an operation or path until the returned function is called. */
    hold(name: string, count = 1) {
      let letGo = () => {};
      const end = new Promise<void>((resolve) => (letGo = resolve));
      for (let held = 0; held < count; held += 1) holds.push({ name, end });
      return letGo;
    },
    /** Returns a promise that ends the hold on this response, if there is one. */
    takeHold(name: string) {
      const hold = holds.find((one) => one.name === name);
      holds = holds.filter((one) => one !== hold);
      return hold?.end;
    },
    list: () => faults,
    /** Returns the fault for this request, if any, and counts down its `after` or `times`. */
    take(request: Incoming): Fault | undefined {
      for (const fault of faults) {
        if (!concerns(fault, request)) continue;
        if (fault.after > 0) {
          fault.after -= 1;
          continue;
        }
        if (fault.times !== undefined) {
          fault.times -= 1;
          if (fault.times <= 0) faults = faults.filter((other) => other !== fault);
        }
        return fault;
      }
      return undefined;
    },
  };
}
