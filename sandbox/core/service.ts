import type { Customer } from '../customers';
import type { World } from './world';

/** What a page or an endpoint of the sandbox gets to see of a request. */
export type Call = {
  world: World;
  request: Request;
  url: URL;
  params: Record<string, string>;
  /** The body, read once. Forms and JSON are parsed with the helpers below. */
  body: string;
};

export type Route = {
  /** A path such as `/bills/:billId/pdf`. */
  path: string;
  method?: 'GET' | 'POST';
  handle: (call: Call) => Response | Promise<Response>;
};

/** A group of endpoints; its name is what the log files them under. */
export type Service = {
  name: string;
  routes: readonly Route[];
  /** What a body holds, if it is more than one thing or hard to read. The log has an entry for each. */
  read?: (body: string) => { name: string; body: string }[];
};

export type GraphQLContext = {
  world: World;
  request: Request;
  /** The logged-in customer. Reading it without a valid token refuses the request. */
  readonly customer: Customer;
  /** The claims of the token, for those few who ask about the session itself. */
  readonly session: { expiresAt: Date };
};

// GraphQL hands every resolver other parents and arguments; the schema has checked them.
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

/** A part of an address, or nothing if its escapes are broken. Nobody should fail to answer that. */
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
