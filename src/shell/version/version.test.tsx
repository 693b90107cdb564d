/*
 * Tests the version check from the flag service to the screen, with a sandbox that can change the
 * minimum or fail in several ways. The app's own version is 1.0.0 here, so a minimum of 1.0.1
 * blocks it and 1.0.0 doesn't. Returning to the app starts another check, which is how most tests
 * apply a change. The last tables test the parsing and comparison of versions directly.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { crashReports } from '@tests/support/crashReports';
import { testSandbox } from '@tests/support/sandbox';
import { setFlags } from '@sandbox/flags/service';
import { initSentry } from '@/core/crash';
import { askForMissing } from '@/core/recovery';
import { beforeSend } from '@/shell/crash/beforeSend';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { AppVersionCheck } from './AppVersionCheck';
import { outdatedVersionAtom } from './checkVersion';
import { isNewer, parseVersion } from './versions';

const sandbox = testSandbox();
const breakService = (kind: string) => sandbox.faults.add({ path: '/flags', kind, ms: 60_000 });
const setMinimum = (android: string, ios = android) =>
  setFlags(sandbox.world, { min_android_app_version: android, min_ios_app_version: ios });
/**
 * Counts only requests that got a status. The test for offline phones reads the log itself, since
 * its requests may have none.
 */
const answers = () => sandbox.log.list().filter(({ service, status }) => service === 'flags' && status > 0);
const returnToApp = () => act(() => phone.leaveFor(1));

const start = () =>
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <AppVersionCheck>The app</AppVersionCheck>
    </SafeAreaProvider>,
  );
const seesApp = () => screen.getByText('The app');
const seesUpgrade = () => screen.findByText('Newer version available');

beforeAll(() => void initSentry(beforeSend));
// The outdated version outlives a render, so without this a blocked test would block the next one.
beforeEach(() => store.set(outdatedVersionAtom, ''));
afterEach(() => {
  phone.reset();
  jest.useRealTimers();
});

it('replaces the app with the upgrade screen when the minimum is raised, and shows it again when it is lowered', async () => {
  start();
  seesApp();
  await waitFor(() => expect(answers()).toHaveLength(1));
  // The request doesn't carry the app's version, since the comparison with the minimum happens on
  // the phone.
  expect(answers()[0]!.body).toEqual({ application: 'tb-native', context: {} });
  seesApp();

  setMinimum('1.0.1');
  await returnToApp();
  await seesUpgrade();
  expect(screen.queryByText('The app')).toBeNull();

  // An equal minimum isn't newer, so the check stores an empty text in place of the version and
  // the app returns.
  setMinimum('1.0.0');
  await returnToApp();
  await screen.findByText('The app');
});

it('blocks an outdated version at the next start without a request, but not after an update', async () => {
  // With the service down, the upgrade screen can only come from the stored version.
  breakService('drop');
  store.set(outdatedVersionAtom, '1.0.0');
  start().unmount();
  start();
  await seesUpgrade();
  // Stands for a value stored before an update. It differs from the running 1.0.0, so it no longer
  // blocks.
  act(() => store.set(outdatedVersionAtom, '0.9.0'));
  seesApp();
});

it('uses the minimum for its own operating system', async () => {
  phone.set({ os: 'ios' });
  // Android's minimum would let 1.0.0 pass, so the upgrade screen proves that the value for
  // iPhones was used.
  setMinimum('1.0.0', '2.0.0');
  start();
  await seesUpgrade();
});

it('opens the app while the flag service is slow, and still applies its response', async () => {
  jest.useFakeTimers();
  breakService('slow');
  setMinimum('2.0.0');
  start();
  // The response takes 60 seconds. After 59 the app is still open, and the next two bring the
  // response.
  await act(() => jest.advanceTimersByTimeAsync(59_000));
  seesApp();
  await act(() => jest.advanceTimersByTimeAsync(2_000));
  jest.useRealTimers();
  await seesUpgrade();
});

it.each(['drop', 'garbage', 'status'])(
  'reports a failed check, unless the phone is offline: %s',
  async (kind) => {
    breakService(kind);
    phone.set({ isOffline: true });
    start();
    await waitFor(() => expect(sandbox.log.list().some(({ service }) => service === 'flags')).toBe(true));
    phone.set({ isOffline: false });
    // Starts a second check, now online. The single report belongs to it, as the failure while
    // offline was left out.
    await returnToApp();
    await waitFor(() => expect(crashReports(sandbox)).toHaveLength(1));
    seesApp();
  },
);

it('repeats a failed check on recovery, without a restart', async () => {
  breakService('status');
  setMinimum('2.0.0');
  start();
  await waitFor(() => expect(answers()).toHaveLength(1));
  seesApp();
  sandbox.faults.clear();
  // The app doesn't return to the front here. Recovery makes the flag provider fetch again, and
  // its ready event delivers the minimum.
  act(askForMissing);
  await seesUpgrade();
});

it('ignores a minimum that isn’t a full version', async () => {
  // Read loosely, 5.10 would be above 1.0.0 and block the app. It doesn't parse, so the stored
  // version stays untouched.
  setMinimum('5.10');
  start();
  await waitFor(() => expect(answers()).toHaveLength(1));
  seesApp();
});

it.each([
  ['5.10.0', '5.9.3'],
  ['v2.0.0', '1.99.99'],
  ['1.0.0', '1.0.0-rc.1'],
  ['1.0.0-rc.10', '1.0.0-rc.9'],
  ['1.0.0-rc.1.1', '1.0.0-rc.1'],
  ['1.0.0-beta', '1.0.0-7'],
])('%s is newer than %s, and not the other way round', (newer, older) => {
  // 5.10.0 and 5.9.3 first differ at 10 and 9, which are compared as numbers; as text, "10" would
  // come before "9". A release ends in `~`, which sorts after `rc`. In `rc.1.1` the extra part
  // decides, and `beta` beats 7 because words sort after numbers.
  const [first, second] = [parseVersion(newer)!, parseVersion(older)!];
  expect([isNewer(first, second), isNewer(second, first)]).toEqual([true, false]);
});

it.each(['1.0.0', ' =1.0.0+build.7 ', 'v1.0.0'])('"%s" isn’t newer than 1.0.0', (version) => {
  // Spaces, a leading `v` or `=` and the build after `+` aren't among the parts, so no part
  // differs and the result is false.
  expect(isNewer(parseVersion(version)!, parseVersion('1.0.0')!)).toBe(false);
});

it.each(['', '5.10', '01.0.0', '1.0.0.0', 'next'])('"%s" isn’t a version', (text) => {
  expect(parseVersion(text)).toBeUndefined();
});
