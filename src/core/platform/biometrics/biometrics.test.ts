import type * as Biometrics from './index.ts';

const mockPlatform = { OS: 'android', Version: 36 };
const mockAuthenticate = jest.fn(async (_options: object) => ({ success: true }));
jest.mock('react-native-web/dist/exports/Platform', () => ({ __esModule: true, default: mockPlatform }));
jest.mock('expo-local-authentication', () => ({
  authenticateAsync: (options: object) => mockAuthenticate(options),
  cancelAuthenticate() {},
}));

const { promptForDeviceLock } = jest.requireActual<typeof Biometrics>('./index.ts');
const payment = '£12.40 at Marlow Books';

test.each([
  [36, payment, { promptDescription: payment, biometricsSecurityLevel: 'strong' }],
  // These refuse a prompt for strong biometrics or the phone's code.
  [29, payment, { promptDescription: payment, biometricsSecurityLevel: 'weak' }],
  [36, undefined, {}],
])('Android %j: the prompt for the payment %j has the options %j', async (version, about, options) => {
  mockPlatform.Version = version;
  await promptForDeviceLock('Approve payment', about);
  expect(mockAuthenticate).toHaveBeenLastCalledWith({ promptMessage: 'Approve payment', ...options });
});
