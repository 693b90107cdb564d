/*
 * Checks that a dark mode choice recolours the open screen and shows in the app settings, by
 * comparing the computed colour of one label before and after.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { store } from '@/core/state/store';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';

const app = testApp();
// The store outlives a test, so the choice is put back. The act covers components that are still
// mounted.
afterEach(() => act(() => store.set(darkModeAtom, DarkModeType.SYSTEM)));

const colorOf = (text: string) => getComputedStyle(screen.getByText(text)).color;
const choose = (name: string) => act(async () => fireEvent.click(screen.getByRole('radio', { name })));

test('the choice changes the colours at once, and shows in the settings', async () => {
  await app.open();
  await app.follow('qv://settings/app/dark-mode');
  await screen.findByRole('radio', { name: 'Use system setting', checked: true });
  // Taken under the system setting, which is light here. The colour must differ after "On" and be
  // the same again after "Off".
  const light = colorOf('Off');

  await choose('On');
  screen.getByRole('radio', { name: 'On', checked: true });
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  expect(colorOf('Off')).not.toBe(light);
  expect(app.route()).toBe('SettingsDarkMode');

  await choose('Off');
  expect(colorOf('Off')).toBe(light);
  await app.go('AppSettings');
  await screen.findByText('Turned off');
});
