const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** The build's EXPO_PUBLIC_ variables. Metro writes their values into the compiled files. */
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort(([left], [right]) => (left < right ? -1 : 1));

/** Files that decide how Metro compiles all others: the installed packages, and the configuration in this folder. */
const rules = [
  join(__dirname, '../package-lock.json'),
  ...readdirSync(__dirname).map((name) => join(__dirname, name)),
].map((file) => readFileSync(file, 'utf8'));

/** Part of Metro's cache key. Otherwise a build would reuse files that were compiled with other settings or rules. */
exports.settingsVersion = createHash('sha256')
  .update(JSON.stringify([settings, rules]))
  .digest('hex');

/**
 * Fails a phone's release that would talk to a server without https, since it carries sessions and payments, and one
 * with the links of test builds, since they log in and switch the app lock off.
 */
exports.refuseUnsafeRelease = ({ dev, platform }) => {
  // Gradle and Xcode bundle with `export:embed`. Other bundles don't get onto phones.
  const isForPhones = process.argv.includes('export:embed') && platform !== 'web';
  if (dev || !isForPhones) return;
  const { EXPO_PUBLIC_SERVER: server } = process.env;
  if (!server?.startsWith('https://')) {
    throw new Error(`A release needs EXPO_PUBLIC_SERVER=https://…, and not ${server ?? 'the local sandbox'}`);
  }
  const open = settings.find(([, value]) => value.startsWith('http://'));
  if (open) throw new Error(`A release can't use an address without https: ${open.join('=')}`);
  if (process.env.EXPO_PUBLIC_TEST_BUILD === '1') {
    throw new Error("A release can't be a test build: EXPO_PUBLIC_TEST_BUILD=1");
  }
  const missing = ['SENTRY_ORG', 'SENTRY_PROJECT', 'SENTRY_AUTH_TOKEN'].filter((name) => !process.env[name]);
  if (missing.length > 0)
    console.warn(`Crash reports of this release won't be readable without ${missing.join(', ')}`);
};
