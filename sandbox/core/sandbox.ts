/*
 * Joins a world, a list of faults and a log into one request handler. `handle` keeps a request
 * pending while `respond` works on it: control endpoints come first, then the service is found,
 * the request is logged, and a fault may delay, replace or drop the answer that `answer` gets from
 * GraphQL or a route. A result of undefined means that no service has the path, and a thrown
 * `Dropped` that the connection closes without a response. Each sandbox has its own world, faults
 * and log, while the GraphQL API is built once and gets the world with each call.
 */
import { parse, type FieldNode, type OperationDefinitionNode } from 'graphql';
import { resolvers, services } from '../domains';
import { setFlags } from '../flags/service';
import { createFaults, type Fault } from './faults';
import { createApi } from './graphql';
import { createLog } from './log';
import { json, matchPath, SERVERS, type Service } from './service';
import { createWorld } from './world';

/** Thrown to close the connection without a response. */
export class Dropped extends Error {}

const api = createApi(resolvers);
const graphql: Service = { name: 'graphql', routes: [] };

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const operationOf = (
  path: string,
  body: string,
): { operation?: string; variables?: Record<string, unknown> } => {
  if (path !== '/graphql') return {};
  try {
    const { operationName, variables } = JSON.parse(body);
    return { operation: operationName, variables };
  } catch {
    return {};
  }
};

/** The response to a GraphQL operation that has the same value in place of each result. */
const answerWith = (value: null | false, body: string) => {
  // The operation has to be the first definition, before any fragment, and its top level may hold
  // only plain fields. With null, `{ latest: bill { id } }` gives `{"data": {"latest": null}}`:
  // the alias is the key that the client looks for.
  const [operation] = parse(JSON.parse(body).query).definitions;
  const fields = (operation as OperationDefinitionNode).selectionSet.selections as readonly FieldNode[];
  return json({ data: Object.fromEntries(fields.map(({ alias, name }) => [(alias ?? name).value, value])) });
};

const troubled = (fault: Fault, body: string) => {
  const extensions = {
    ...(fault.code && { code: fault.code }),
    ...(fault.reason && { reason: fault.reason }),
  };
  switch (fault.kind) {
    case 'error':
      return json({ data: null, errors: [{ message: fault.message, extensions }] });
    case 'status':
      return json({ error: fault.message }, { status: fault.status });
    case 'null':
      return answerWith(null, body);
    case 'false':
      return answerWith(false, body);
    case 'garbage':
      return new Response('<html>Bad gateway', { headers: { 'content-type': 'application/json' } });
    // `slow`, `repeated`, `lost` and `never` don't get here, since `respond` deals with them
    // itself.
    default:
      throw new Dropped();
  }
};

/**
 * The supplier's servers in one process. `handle` answers a request wherever it comes from:
 * a test in the same process, or a browser or phone over HTTP.
 */
export function createSandbox({ now }: { now?: string } = {}) {
  let world = createWorld(now);
  const faults = createFaults();
  const log = createLog();
  /** How many requests there have been, and the URLs of the pending ones. */
  const requests = { count: 0, pending: new Map<Request, string>() };

  // The log and the request count survive a reset. Without a time, the new world starts at the
  // current one.
  const reset = (at?: string) => {
    world = createWorld(at);
    faults.clear();
    requests.pending.clear();
  };

  /** The endpoints that control the sandbox itself. They aren't logged, and faults don't affect them. */
  const control = (method: string, path: string, body: string) => {
    if (!path.startsWith('/sandbox/')) return undefined;
    // An empty body counts as an empty object, so a reset needs no body. Malformed JSON throws,
    // which `respond` turns into a 400.
    const input = body ? JSON.parse(body) : {};
    switch (`${method} ${path}`) {
      case 'POST /sandbox/faults':
        return json(faults.add(input), { status: 201 });
      case 'GET /sandbox/faults':
        return json(faults.list());
      case 'DELETE /sandbox/faults':
        faults.clear();
        return json({});
      case 'GET /sandbox/log':
        return json(log.list());
      case 'DELETE /sandbox/log':
        log.clear();
        return json({});
      case 'POST /sandbox/flags':
        return json(setFlags(world, input));
      case 'POST /sandbox/reset':
        reset(input.now);
        return json({ now: world.now().toISOString() });
      default:
        return undefined;
    }
  };

  const answer = async (request: Request, path: string, body: string, note: (problem: string) => void) => {
    if (path === '/graphql' && request.method === 'POST') {
      const result = await api(world, request, body);
      for (const { message } of result.errors ?? []) note(message);
      return json(result);
    }
    for (const service of services) {
      for (const route of service.routes) {
        const params = matchPath(route.path, path);
        // A route with the right path but another method is passed over, so GET and POST can have
        // separate routes for one path.
        if (!params || (route.method ?? 'GET') !== request.method) continue;
        return route.handle({ world, request, url: new URL(request.url), params, body });
      }
    }
    return undefined;
  };

  // Ignores the method, unlike `answer`. That is how `respond` tells an unknown path, which gives
  // undefined, from a known path with a wrong method, which gives a 405.
  const serviceOf = (path: string) =>
    path === '/graphql'
      ? graphql
      : services.find(({ routes }) => routes.some((route) => matchPath(route.path, path)));

  /** Holds a response back. The request isn't pending meanwhile, since nothing happens by itself. */
  const holdBack = (request: Request, end: Promise<void>) => {
    requests.pending.delete(request);
    return end;
  };

  const respond = async (request: Request): Promise<Response | undefined> => {
    const url = new URL(request.url);
    // Reading a clone leaves the request's own body unread for the handlers.
    const body = request.method === 'GET' || request.method === 'HEAD' ? '' : await request.clone().text();
    try {
      const controlled = control(request.method, url.pathname, body);
      if (controlled) return controlled;
    } catch (error) {
      // The control request is malformed, and the message says where.
      return json({ error: (error as Error).message }, { status: 400 });
    }

    // `/servers/graphql` becomes `/graphql`. A path without the prefix is used as it is.
    const path = url.pathname.startsWith(`${SERVERS}/`) ? url.pathname.slice(SERVERS.length) : url.pathname;
    const service = serviceOf(path);
    if (!service) return undefined;
    const { operation, variables } = operationOf(path, body);
    const contents = service.read?.(body) ?? [{ name: operation ?? path, body }];
    const entries = contents.map((content) =>
      log.open({
        service: service.name,
        method: request.method,
        path: path + url.search,
        headers: Object.fromEntries(request.headers),
        ...content,
      }),
    );
    const hold = faults.takeHold(operation ?? path);
    const answered = async (response: Response) => {
      if (service === graphql) response.headers.set('date', world.now().toUTCString());
      // The answer has been worked out by now, so a held mutation has already changed the world.
      if (hold) await holdBack(request, hold);
      for (const entry of entries) entry.status = response.status;
      return response;
    };
    // The last note wins: a GraphQL error replaces the text of a `slow` fault.
    const note = (problem: string) => {
      for (const entry of entries) entry.problem = problem;
    };

    const fault = faults.take({ path, operation, variables });
    if (fault) note(`${fault.kind} on purpose`);
    // This promise never settles, so the `finally` in `handle` isn't reached. `holdBack` has to
    // remove the request from the pending ones.
    if (fault?.kind === 'never') await holdBack(request, new Promise(() => {}));
    // `slow` only delays the answer. `repeated` carries the request out twice and discards the
    // first result, on a clone because a handler may read the body. `lost` goes on to the normal
    // answer, and the remaining kinds replace it without reaching a handler.
    if (fault?.kind === 'slow') await wait(fault.ms);
    else if (fault?.kind === 'repeated') await answer(request.clone(), path, body, () => {});
    else if (fault && fault.kind !== 'lost') return answered(troubled(fault, body));
    const response =
      (await answer(request, path, body, note)) ?? json({ error: 'Method not allowed' }, { status: 405 });
    // The request has taken effect, but the client doesn't hear of it, and the log entry keeps
    // status 0.
    if (fault?.kind === 'lost') throw new Dropped();
    return answered(response);
  };

  /** Handles a request. Returns undefined if no service has its path. */
  const handle = async (request: Request) => {
    requests.count += 1;
    requests.pending.set(request, request.url);
    try {
      return await respond(request);
    } finally {
      requests.pending.delete(request);
    }
  };

  return {
    handle,
    reset,
    faults,
    log,
    requests,
    // A getter, because `reset` replaces the world: a plain property would go on giving the first
    // one.
    get world() {
      return world;
    },
  };
}

export type Sandbox = ReturnType<typeof createSandbox>;
