import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Failed } from './run';

const root = join(__dirname, '../src');
/** The folders that wrap the phone may read its clock. Tests may too. */
const MAY_READ = /^core.platform|\.test\.tsx?$/;
const READ = /Date\.now\b|new Date\(\)|dayjs(\.utc)?\(\)/;

/** Refuses code that reads the phone's clock, which may be wrong. */
export async function checkClockReads() {
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const readers = files
    .filter((file) => /\.tsx?$/.test(file) && !MAY_READ.test(file))
    .filter((file) => READ.test(readFileSync(join(root, file), 'utf8')));
  if (readers.length === 0) return '';
  throw new Failed(['Use `now` or `uptime` of core/platform/clock for the time:', ...readers].join('\n'));
}
