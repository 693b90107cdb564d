const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** Addresses and keys that whoever builds the app gives it. They end up as texts in the compiled files. */
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort(([left], [right]) => (left < right ? -1 : 1));

/** What decides on how a file is compiled, besides the file itself: which packages there are, and what stands here. */
const rules = [
  join(__dirname, '../package-lock.json'),
  ...readdirSync(__dirname).map((name) => join(__dirname, name)),
].map((file) => readFileSync(file, 'utf8'));

/** Metro keeps compiled files, and would put those of other settings and rules into the next build. */
exports.settingsVersion = createHash('sha256')
  .update(JSON.stringify([settings, rules]))
  .digest('hex');

/** A phone's release carries sessions and payments. */
exports.refuseUnsafeRelease = ({ dev, platform }) => {
  // What Gradle and Xcode call. Other bundles reach no phone.
  const isForPhones = process.argv.includes('export:embed') && platform !== 'web';
  if (dev || !isForPhones) return;
  const { EXPO_PUBLIC_SERVER: server } = process.env;
  if (!server?.startsWith('https://')) {
    throw new Error(`A release needs EXPO_PUBLIC_SERVER=https://…, and not ${server ?? 'the local sandbox'}`);
  }
  const open = settings.find(([, value]) => value.startsWith('http://'));
  if (open) throw new Error(`A release can't use an address without https: ${open.join('=')}`);
};
