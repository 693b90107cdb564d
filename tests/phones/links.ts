import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const source = join(__dirname, '../../src');

/** The first part of a tab's links. Links of "More" and of screens in front of the tabs have none. */
const beginnings: Record<string, string> = {
  Home: 'home/',
  Services: 'services/',
  Cashback: 'cashback/',
  Support: 'support/',
};

/**
 * Every path that the route lists know, with a value for each parameter. They are read as text, since their screens
 * only run on a phone.
 */
export function findLinks(valueOf: (parameter: string) => string = () => '1') {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(routes|Routes)\.ts$/.test(file),
  );
  return files.flatMap((file) => {
    const text = readFileSync(join(source, file), 'utf8');
    // Most lists name their tab once.
    const [, shared = ''] = /const stack = TabRoutes\.(\w+)/.exec(text) ?? [];
    return [...text.matchAll(/\blink: '([^']+)'([^}]*)/g)].map(([, link, rest]) => {
      const [, own] = /\bstack: TabRoutes\.(\w+)/.exec(rest!) ?? [];
      const tab = own ?? (/\bstack\b/.test(rest!) ? shared : '');
      return `${beginnings[tab] ?? ''}${link!.replaceAll(/:(\w+)/g, (_, name) => valueOf(name))}`;
    });
  });
}
