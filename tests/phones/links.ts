import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const source = join(__dirname, '../../src');

/** The links of a tab begin with its name, but for those of "More" and of what opens in front of the tabs. */
const beginnings: Record<string, string> = {
  Home: 'home/',
  Services: 'services/',
  Cashback: 'cashback/',
  Support: 'support/',
};

/** Every path that the route lists know. They are read as text, since their screens only run on a phone. */
export function findLinks() {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(routes|Routes)\.ts$/.test(file),
  );
  const entries = files.flatMap((file) =>
    readFileSync(join(source, file), 'utf8')
      .split(/\n {2}\{\n/)
      .slice(1),
  );
  return entries.flatMap((entry) => {
    const link = /\n {4}link: '([^']+)'/.exec(entry)?.[1];
    const stack = /\n {4}stack: TabRoutes\.(\w+)/.exec(entry)?.[1] ?? '';
    return link ? [`${beginnings[stack] ?? ''}${link.replaceAll(/:\w+/g, '1')}`] : [];
  });
}
