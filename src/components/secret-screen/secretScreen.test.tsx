import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { phone } from '@/core/platform/phone-panel/phone';
import { SecretScreen } from '.';

function Pin() {
  const [pin, setPin] = useState<string | undefined>('4321');
  return <SecretScreen onForget={() => setPin(undefined)}>{pin ?? 'Show PIN'}</SecretScreen>;
}

test('A secret is covered as soon as the app is inactive, and gone once it has left the front', () => {
  phone.reset();
  render(<Pin />);
  const isCovered = () => screen.queryByTestId('window-cover') !== null;
  expect(isCovered()).toBe(false);

  // The app switcher, a call or a prompt of the phone interrupts the app only for a moment.
  act(() => phone.set({ isInterrupted: true }));
  expect(isCovered()).toBe(true);
  act(() => phone.set({ isInterrupted: false }));
  expect(isCovered()).toBe(false);
  screen.getByText('4321');

  act(() => phone.set({ isAway: true }));
  expect(isCovered()).toBe(true);
  expect(screen.queryByText('4321')).toBeNull();
  act(() => phone.set({ isAway: false }));
  expect(isCovered()).toBe(false);
  screen.getByText('Show PIN');
});
