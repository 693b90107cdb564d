import type { Customer } from '../customers';
import type { World } from './world';

/** A request, as a route's handler gets it. */
export type Call = {
  world: World;
  request: Request;
  url: URL;
  params: Record<string, string>;
  /** The body as text. `formOf` parses a form. */
  body: string;
};

export type Route = {
  /** The path after `SERVERS`, such as `/bills/:billId/pdf`. */
  path: string;
  method?: 'GET' | 'POST';
  handle: (call: Call) => Response | Promise<Response>;
};

/**
 * The first part of all addresses of the services. A link of the app never begins with it, since the app and the
 * services share a server.
 */
export const SERVERS = '/servers';

/** A group of endpoints. The log names it in the entries of their requests. */
export type Service = {
  name: string;
  routes: readonly Route[];
  /** Splits or decodes a body for the log, which gets an entry for each part. */
  read?: (body: string) => { name: string; body: string }[];
};

export type GraphQLContext = {
  world: World;
  request: Request;
  /** The logged-in customer. Reading it throws UNAUTHENTICATED if the request has no valid token. */
  readonly customer: Customer;
  /** The access token's details. */
  readonly session: { expiresAt: Date };
};

// Parents and arguments differ between resolvers. GraphQL has checked them against the schema.
// oxlint-disable-next-line typescript/no-explicit-any
export type Resolver = (parent: any, args: any, context: GraphQLContext) => unknown;
export type Resolvers = Record<string, Record<string, Resolver>>;

export const json = (value: unknown, init?: ResponseInit) => Response.json(value, init);

export const html = (markup: string, init: ResponseInit = {}) =>
  new Response(markup, {
    ...init,
    headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store', ...init.headers },
  });

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

export const formOf = (call: Call) => new URLSearchParams(call.body);

/** Decodes a part of a path. Returns undefined for broken escapes, which would otherwise fail the request. */
export function decodePart(part: string): string | undefined {
  try {
    return decodeURIComponent(part);
  } catch {
    return undefined;
  }
}

export function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index]!;
    const decoded = part.startsWith(':') ? decodePart(value) : undefined;
    if (decoded !== undefined) params[part.slice(1)] = decoded;
    else if (part !== value) return undefined;
  }
  return params;
}
