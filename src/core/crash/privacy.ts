import type { CrashEvent } from '@/core/platform/crash-reporter';

/** An address, absolute or from the root, up to its query. */
const ADDRESS = /((?:\b[a-z][\w+.-]*:\/)?\/[^\s?#"'<>()]*)[?#][^\s"'<>()]*/gi;

/** A part of a path that nobody could guess: whoever knows it can read what lies there, such as a document. */
const KEY = /\/(?=[\w-]*\d)[\w-]{20,}(?![\w.-])/g;

/** The SDK records queries by themselves too. */
const QUERY_FIELDS = ['query_string', 'http.query', 'http.fragment', 'url.query', 'url.fragment'];

/** Addresses carry tokens, entries and keys, so none of them leaves the phone in a report. */
export function withoutQueries<T>(value: T): T {
  if (typeof value === 'string') return value.replace(ADDRESS, '$1').replace(KEY, '/…') as T;
  if (Array.isArray(value)) return value.map(withoutQueries) as T;
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) {
    return value;
  }
  return Object.fromEntries(
    Object.entries(value)
      .filter(([field]) => !QUERY_FIELDS.includes(field))
      .map(([field, content]) => [field, withoutQueries(content)]),
  ) as T;
}

/** A part of a path that is made of words, as pages are named. Numbers and tokens look different. */
const WORDS = /^[A-Z]?[a-z]{0,14}(-[a-z]{1,14})*$/;

/** Says which page a path means, and not whose. */
export const withoutValues = (path: string) =>
  path
    .split(/[?#]/, 1)[0]!
    .split('/')
    .map((part) => (WORDS.test(part) ? part : '…'))
    .join('/');

/** An error takes those along that led to it. Only the first has been written for a report. */
export function withoutCauses<Event extends CrashEvent>(event: Event): Event {
  const values = event.exception?.values;
  return values ? { ...event, exception: { values: values.slice(-1) } } : event;
}

/**
 * What the API refuses is reported where its answer arrives, once and with the customer's entries masked. Whoever
 * catches it later, or nobody, has nothing to add, and its own message may quote them.
 */
const API_ERROR = 'CombinedGraphQLErrors';

export const isOfApi = ({ exception }: CrashEvent) => exception?.values?.at(-1)?.type === API_ERROR;

/** Of a log line its text is enough; what else was logged with it may be anything. */
export const logText = (logged: unknown[] = []) =>
  logged
    .map((part) => {
      if (typeof part !== 'object' || part === null) return String(part);
      return part instanceof Error && part.name !== API_ERROR ? String(part) : '…';
    })
    .join(' ');

/** The same fields with the kind of each value in its place: enough to see what was sent, not what it said. */
export function maskValues(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskValues);
  if (value === null || typeof value !== 'object') return value === null ? null : typeof value;
  return Object.fromEntries(Object.entries(value).map(([field, content]) => [field, maskValues(content)]));
}

const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string' || typeof value === 'number') return [String(value)];
  return value !== null && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
};

/** Servers like to quote what they refuse. Short values are left, since they are part of any text. */
export const withoutEntries = (text: string, entries: Record<string, unknown>) =>
  textsIn(entries)
    .filter((entry) => entry.length > 2)
    .sort((left, right) => right.length - left.length)
    .reduce((cleaned, entry) => cleaned.replaceAll(entry, '…'), text);
