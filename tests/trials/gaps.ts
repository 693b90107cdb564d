import { getNamedType, isEnumType, isNonNullType, isObjectType, type DocumentNode, visit } from 'graphql';
import { readSchema } from '@sandbox/core/graphql';

type Data = Record<string, unknown>;
/** A field of a response, and a value that the app can't use. The rows of a list count as one. */
export type Gap = { path: string; value: null | string; put: () => Data };

const schema = readSchema();
const NEW_KIND = 'A_NEW_KIND';
/** Some kinds are plain text in the schema. */
const isKind = (value: unknown) => typeof value === 'string' && /^[A-Z][A-Z_]{2,}$/.test(value);

/** Returns a copy of the data with another value at a place. */
function withValue(data: unknown, [key, ...rest]: readonly string[], value: unknown): unknown {
  if (key === undefined) return value;
  const copy = (Array.isArray(data) ? [...data] : { ...(data as Data) }) as Data;
  copy[key] = withValue(copy[key], rest, value);
  return copy;
}

/** Each field that the schema lets be null, and each kind, one at a time. */
export function gapsOf(query: DocumentNode, data: Data): Gap[] {
  const names = new Map<string, string>();
  visit(query, { Field: ({ alias, name }) => void names.set(alias?.value ?? name.value, name.value) });
  const gaps = new Map<string, Gap>();

  function walk(value: unknown, place: readonly string[]) {
    if (typeof value !== 'object' || value === null) return;
    const type = schema.getType((value as Data).__typename?.toString() ?? 'Query');
    for (const [key, inner] of Object.entries(value)) {
      if (inner === null || key === '__typename') continue;
      const at = [...place, key];
      walk(inner, at);
      if (Array.isArray(value) || !isObjectType(type)) continue;
      const field = type.getFields()[names.get(key)!]!;
      const values = [
        ...(isNonNullType(field.type) ? [] : [null]),
        ...(isEnumType(getNamedType(field.type)) || isKind(inner) ? [NEW_KIND] : []),
      ];
      const path = at.filter((step) => !/^\d+$/.test(step)).join('.');
      for (const gap of values) {
        const put = () => withValue(data, at, Array.isArray(inner) && gap ? [gap] : gap) as Data;
        if (!gaps.has(`${path} ${gap}`)) gaps.set(`${path} ${gap}`, { path, value: gap, put });
      }
    }
  }
  walk(data, []);
  return [...gaps.values()];
}
