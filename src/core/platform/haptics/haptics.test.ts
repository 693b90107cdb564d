/*
 * Runs the phone's `vibrate` on React Native's real Vibration code, with only the native module
 * and the platform mocked, so that the calls which reach the phone can be counted.
 */
import type * as Haptics from './index.ts';

const mockVibrate = jest.fn();
jest.mock('react-native-haptic-feedback', () => ({}));
jest.mock('react-native/Libraries/Vibration/NativeVibration', () => ({
  __esModule: true,
  default: { vibrate: () => mockVibrate() },
}));
jest.mock('react-native/Libraries/Utilities/Platform', () => ({ __esModule: true, default: { OS: 'ios' } }));
jest.mock('react-native-web/dist/exports/Platform', () => ({ __esModule: true, default: { OS: 'ios' } }));
jest.mock('react-native-web/dist/exports/Vibration', () =>
  jest.requireActual('react-native/Libraries/Vibration/Vibration'),
);

test('An iPhone vibrates once', () => {
  jest.useFakeTimers();
  jest.requireActual<typeof Haptics>('./index.ts').vibrate();
  // The pattern [600] vibrates at 600 ms and ends. With [600, 400] an iPhone would vibrate again
  // at 1000 ms.
  jest.advanceTimersByTime(5000);
  expect(mockVibrate).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
