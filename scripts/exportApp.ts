import { run } from './run';

type Platform = 'android' | 'ios' | 'web';

/** Bundles the app. Each worker has to load the compiler first, so more than two are mostly slower. */
export const exportApp = (platform: Platform, folder: string, ...options: readonly string[]) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder, '--max-workers', '2', ...options]);
