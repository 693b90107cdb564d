import type { CrashEvent } from '@/app/platform/crash-reporter';

const namespaceMap: Record<string, readonly Record<string, string>[]> = {};

/** The part of the app that the customer was in: null before the first screen. */
export function findNamespace({ extra }: CrashEvent): string | null {
  const routeName = extra?.route_name;
  if (!routeName) return null;
  const found = Object.entries(namespaceMap).find(([, tables]) =>
    tables.some((table) => Object.values(table).includes(routeName as string)),
  );
  return found?.[0] ?? 'not_set';
}
