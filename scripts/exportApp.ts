import { run } from './run';

type Platform = 'android' | 'ios' | 'web';

/** Bundles the app. Each worker first loads the compiler, so that more than two of them mostly make more work. */
export const exportApp = (platform: Platform, folder: string, ...options: readonly string[]) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder, '--max-workers', '2', ...options]);
