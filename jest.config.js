// This time zone is behind the UK and changes its clocks on other days. A UK date that the app reads off the phone's
// calendar is wrong there, and its test fails.
process.env.TZ ??= 'America/Santiago';

/** Screens run as they do in the browser: the same `.web` files, the real GraphQL client, the sandbox in the same process. */
module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: './tests/support/environment.cjs',
  reporters: ['default', './tests/support/standstill.cjs'],
  testSequencer: './tests/support/sequencer.cjs',
  testMatch: ['<rootDir>/{src,sandbox,tests}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/tests/support/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/tests/support/setupAfter.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@(sandbox|tests)/(.*)$': '<rootDir>/$1/$2' },
  // The first run compiles what a test loads, and the machine may be busy.
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '/dist/'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo|@expo|react-navigation|@react-navigation|@sentry/react-native|native-base|@snowplow|@openfeature|lucide-react-native|@apollo|rxjs|standard-navigation|htmlparser2|entities|domhandler|domutils|domelementtype|dom-serializer|@noble|micro-rsa-dsa-dh)(-[a-z-]+)?(/|$))',
  ],
};
