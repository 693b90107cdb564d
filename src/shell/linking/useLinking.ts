import type { navigationRef } from '@/core/navigation';

const linking = { enabled: false, prefixes: [] };
const nothing = { linking, start() {} };

/** Phones show no address, and the app opens links itself. */
export const useLinking = (_handle: typeof navigationRef) => nothing;
