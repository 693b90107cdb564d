/*
 * Runs the real push module against a fake `expo-notifications`. The token lives in `mockPhone`,
 * outside the module, so it outlasts each `start`, while the module's own variables begin anew.
 */
import type * as Push from './index.ts';

/** Android, which needs a connection to delete a token. */
const mockPhone = { isOffline: false, token: undefined as string | undefined, count: 0 };
jest.mock('expo-notifications', () => ({
  async getDevicePushTokenAsync() {
    // Keeps the same token until it is unregistered, and only then counts up, so "token 2" proves
    // that "token 1" was deleted.
    mockPhone.token ??= `token ${(mockPhone.count += 1)}`;
    return { data: mockPhone.token };
  },
  async unregisterForNotificationsAsync() {
    if (mockPhone.isOffline || !mockPhone.token) throw new Error('Unregistering for notifications failed');
    mockPhone.token = undefined;
  },
  dismissAllNotificationsAsync: async () => {},
}));

/** The app after a start. */
function start() {
  let push: typeof Push;
  jest.isolateModules(() => {
    push = jest.requireActual<typeof Push>('./index.ts');
  });
  return push!;
}

test('A token that could not be deleted at the log-out is never given to the next customer', async () => {
  const push = start();
  expect(await push.getPushToken()).toBe('token 1');
  mockPhone.isOffline = true;
  await expect(push.dropPushToken()).rejects.toThrow();
  // `getPushToken` first retries the deletion, which still fails offline, so it rejects instead of
  // returning "token 1".
  await expect(push.getPushToken()).rejects.toThrow();

  const next = start();
  mockPhone.isOffline = false;
  expect(await next.getPushToken()).toBe('token 2');
  expect(await next.getPushToken()).toBe('token 2');
  await next.dropPushToken();
  expect(mockPhone.token).toBeUndefined();
});

test('A log-out on a phone without a token deletes none, which would fail', async () => {
  // The fake throws when there is no token to unregister, so resolving shows that the call was
  // skipped.
  await start().dropPushToken();
});
