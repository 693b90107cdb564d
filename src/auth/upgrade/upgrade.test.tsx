/*
 * Presses the store button on both systems, first with a store on the phone and then without one.
 * The simulated phone records the opened addresses, which shows where the button leads.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { phone } from '@/core/platform/phone-panel/phone';
import { UpgradeRequiredScreen } from './UpgradeRequiredScreen';

// The phone's state outlives a test: without the reset, iOS would start with the store still
// missing.
beforeEach(() => phone.reset());

test.each([
  ['android', 'PlayStore', /^market:/],
  ['ios', 'App Store', /^itms-apps:/],
] as const)('On %s the only way leads to the %s', async (os, store, address) => {
  phone.set({ os });
  render(<UpgradeRequiredScreen />, { wrapper: SafeAreaProvider });
  const press = () => act(async () => fireEvent.click(screen.getByText(`Go to ${store}`)));
  await press();
  expect(phone.state.opened).toEqual([expect.stringMatching(address)]);
  phone.set({ isStoreMissing: true });
  await press();
  screen.getByText(`Could not open app in the ${store}.`);
  // Closing the dialog leads back to the screen, not past it.
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  screen.getByText('Newer version available');
});
