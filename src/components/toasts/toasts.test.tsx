/*
 * Runs the provider and the real queue together on a fake clock, and reads the result from the
 * DOM. Toasts enter through `addToast`, as they do in the app, and `wait` moves the clock past
 * timeouts and animations.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { phone } from '@/core/platform/phone-panel/phone';
import { logout } from '@/core/session/logout';
import { addToast, ToastProvider } from '.';

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider>
      <ToastProvider>The app</ToastProvider>
    </SafeAreaProvider>,
  );
});
// The queue outlives the rendered tree, so the log-out empties it, or its toasts would turn up in
// the next test.
afterEach(async () => {
  await act(logout);
  jest.useRealTimers();
});

const shown = () => screen.queryAllByTestId('toast').map((toast) => toast.textContent);
/**
 * Texts of one call are added within a single `act`, so they reach the screen together.
 */
const add = (...texts: string[]) =>
  act(async () => texts.forEach((text) => addToast({ text, type: 'error' })));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('of many toasts the newest three stay, and each is read out and vibrates', async () => {
  const { vibrations } = phone.state;
  await add('1');
  await add('2');
  await add('3', '4');
  expect(shown()).toEqual(['2', '3', '4']);
  expect(screen.getByRole('status').textContent).toBe('234');
  expect(phone.state.vibrations).toBe(vibrations + 4);
});

// Toast 1 starts at 0 and is gone by 5500, after its timeout of 5000 and an animation of at most
// 330. Toasts 2 and 3 start at 3000. The tap removes 2 by 6000, and 3 times out at 8000 and is
// gone by 8500.
test('a toast closes after five seconds, or by a tap', async () => {
  await add('1');
  await wait(3000);
  await add('2', '3');
  await wait(2500);
  expect(shown()).toEqual(['2', '3']);
  fireEvent.click(screen.getByText('2'));
  await wait(500);
  expect(shown()).toEqual(['3']);
  await wait(2500);
  expect(shown()).toEqual([]);
});

test('a log-out removes all toasts', async () => {
  await add('Your PIN is 1234');
  await act(logout);
  expect(shown()).toEqual([]);
});
