// Runs a phone's production bundle: npx tsx tests/phones/run.ts android BUNDLE [LINK ...]
import { readFileSync } from 'node:fs';
import { createSandbox } from '../../sandbox/core/sandbox';
import { sessions } from '../../sandbox/identity/sessions';
import { findLinks } from './links';
import { logIn } from './logIn';
import { type Needs, type Os, type Phone, startPhone, type Storage } from './phone';

/** A service on Home. It needs the server's answer, unlike the rows below it. */
const TILE = 'Submit a reading';

/** The most that the app may need for its first texts: a tenth more modules than in December 2026. */
const MOST = {
  login: { modules: 740, drawings: 2, answers: 0 },
  home: { modules: 1290, drawings: 3, answers: 0 },
  tiles: { modules: 1400, drawings: 8, answers: 1 },
};

const TABS = ['Services', 'Cashback', 'Support', 'More', 'Home'];

const sandbox = createSandbox();

/** Registers the phone for the approval of payments. Each wallet sends it when it opens, and it does no harm. */
const REGISTRATION = 'CbcEnrollForInAppChallenges';

/** Returns the names of the mutations that the app has sent since the last call. */
function takeChanges() {
  const changes = sandbox.log
    .list()
    .filter(({ body }) => /^\s*mutation\b/.test((body as { query?: string } | undefined)?.query ?? ''));
  sandbox.log.clear();
  return changes.map(({ name }) => name).filter((name) => name !== REGISTRATION);
}

/** Fails if the app needed more than these for a text. Each module, drawing and answer delays it. */
function checkNeeds(phone: Phone, text: string, most: Needs) {
  const needs = phone.needsOf(text);
  if (!needs) throw new Error(`"${text}" never came`);
  console.log(`Until "${text}":`, needs);
  const tooMany = (Object.keys(most) as (keyof Needs)[])
    .filter((name) => needs[name] > most[name])
    .map((name) => `${most[name]} ${name}`);
  if (tooMany.length > 0) {
    throw new Error(`The start has become slower: more than ${tooMany.join(' and ')}`);
  }
}

/** Starts the app again with the session of the last run, at once and after a long absence. */
async function restart(os: Os, bundle: string, storage: Storage) {
  const next = startPhone(bundle, os, sandbox, storage);
  await next.see(TILE);
  checkNeeds(next, 'Payments', MOST.home);
  checkNeeds(next, TILE, MOST.tiles);
  await next.settled();

  sessions(sandbox.world).expireAll();
  for (const { entries } of storage.disk.values())
    if (entries.has('tokenExpiry')) entries.set('tokenExpiry', '0');
  const later = startPhone(bundle, os, sandbox, storage);
  await later.see(TILE);
  checkNeeds(later, TILE, { ...MOST.tiles, answers: 2 });

  const linked = startPhone(bundle, os, sandbox, { ...storage, launchLink: 'qv://settings/app' });
  await linked.see('Dark mode');
  if (linked.needsOf('Refer a friend')) throw new Error('A link that starts the app opens Home first');
}

/** The key that encrypts the session must not be in the bundle, where anybody can read it. */
function checkKeys(phone: Phone, bundle: string) {
  const app = readFileSync(bundle, 'utf8');
  const keys = phone.keysOf('refreshToken');
  if (keys.length === 0) throw new Error('No store holds the session');
  for (const key of keys)
    if (!key || app.includes(key)) throw new Error('The key of the session lies in the app');
}

/** The native crash reporter must not record requests: their addresses can contain tokens, and pass no filter. */
function checkReporter(phone: Phone) {
  const { enableNetworkBreadcrumbs, enableNetworkTracking } = phone.crashOptions() ?? {};
  if (enableNetworkBreadcrumbs !== false || enableNetworkTracking !== false) {
    throw new Error('The native crash reporter records the addresses of requests');
  }
}

/** Opens the root for Google Wallet in front of the app, and closes it. The app must still work afterwards. */
async function visitSecondRoot(phone: Phone) {
  phone.openSecondRoot();
  await phone.see('Nothing to see here');
  phone.closeSecondRoot();
  await phone.settled();
  if (phone.texts().includes('Nothing to see here')) throw new Error('The second root is still open');
  await phone.press('navigation-tab-Support');
  await phone.press('navigation-tab-Home');
  await phone.see('Payments');
}

async function main() {
  const [os, bundle, ...wanted] = process.argv.slice(2);
  const phone = startPhone(bundle!, os as Os, sandbox);
  const broken: string[] = [];
  /** Runs a step, and collects the problems that are there at its end. */
  const step = async (name: string, take: () => unknown) => {
    phone.problems.length = 0;
    await take();
    await phone.settled();
    const problems = [
      ...phone.problems,
      ...phone.looseTexts().map((text) => `text outside of a text element: ${text}`),
      ...phone.shownPasswords().map((label) => `a password that Android shows: ${label}`),
      ...phone.doubleGaps().map((edge) => `twice the safe area at an edge: ${edge}`),
      ...phone.heldScrolls().map((name) => `a scroll view that blocks the one around it: ${name}`),
    ];
    if (phone.unmeasuredSheets() > 0) problems.push('a sheet without a safe area');
    if (phone.texts().length === 0) problems.push('an empty display');
    if (problems.length > 0) broken.push(`${name}\n  ${[...new Set(problems)].slice(0, 3).join('\n  ')}`);
  };

  await phone.see('Log in with password');
  checkNeeds(phone, 'Log in with password', MOST.login);
  await step('the login', () => logIn(phone, sandbox));
  checkKeys(phone, bundle!);
  for (const tab of TABS) await step(`the tab ${tab}`, () => phone.press(`navigation-tab-${tab}`));
  await step('a sheet', async () => {
    await phone.press('navigation-tab-More');
    await phone.press('Log me out');
    await phone.see('Are you sure you want to logout?');
  });
  await phone.press('settings-more-screen-logout-confirmation-close-button');
  await step('the second root', () => visitSecondRoot(phone));
  await step('a tapped message', async () => {
    phone.tapMessage('qv://settings/app');
    await phone.see('Dark mode');
  });
  const links = wanted.length > 0 ? wanted : findLinks();
  for (const link of links) {
    takeChanges();
    await step(`the link ${link}`, () => phone.openLink(`qv://${link}`));
    // Anybody can send a link. Opening one must not change anything before the customer agrees.
    const changes = takeChanges();
    if (changes.length > 0) broken.push(`the link ${link} sends mutations by itself: ${changes.join(', ')}`);
    if (wanted.length > 0) console.log(`${link}: ${phone.texts().join(' | ')}`);
  }
  checkReporter(phone);
  if (wanted.length === 0) await restart(os as Os, bundle!, phone.storage);
  if (broken.length > 0) console.log(broken.join('\n'));
  console.log(`${3 + TABS.length + links.length - broken.length} passed, ${broken.length} failed`);
  process.exit(broken.length > 0 ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
