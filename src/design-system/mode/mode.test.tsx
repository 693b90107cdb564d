import { act, render } from '@testing-library/react';
import { Appearance, type ColorSchemeName } from 'react-native';
import { store } from '@/core/state/store';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';
import { DynamicValue, makeDynamicStyles, Typography, useTheme } from '../first';
import { useDarkModeContext, withDarkMode } from '../legacy';
import { useTheme as useLegacyTheme } from '../legacy/engine';
import { Text, useColorMode } from '../second';
import { LegacyProvider, NativeUIProvider } from './index';

/** A phone whose colour scheme can be changed. */
const device = { scheme: 'light' as ColorSchemeName | null, listeners: new Set<() => void>() };

function setDeviceScheme(scheme: ColorSchemeName | null) {
  device.scheme = scheme;
  act(() => device.listeners.forEach((listener) => listener()));
}

const choose = (setting: DarkModeType) => act(() => store.set(darkModeAtom, setting));

beforeEach(() => {
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => device.scheme);
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    const notify = () => listener({ colorScheme: device.scheme });
    device.listeners.add(notify);
    return { remove: () => device.listeners.delete(notify) };
  });
});

afterEach(() => {
  choose(DarkModeType.SYSTEM);
  setDeviceScheme('light');
  jest.restoreAllMocks();
});

const useStyles = makeDynamicStyles(() => ({ box: { color: DynamicValue('#ffffff', '#000000') } }));
const Flag = withDarkMode(({ isDarkMode }: { isDarkMode?: boolean }) => <>{String(isDarkMode)}</>);

/** Shows the colour mode as each generation of the design system sees it. */
function Modes() {
  const legacyTheme = useLegacyTheme() as { background?: string };
  return [
    useTheme().dark ? 'dark' : 'light',
    useStyles().box.color === '#000000' ? 'dark' : 'light',
    useColorMode(),
    useDarkModeContext(),
    legacyTheme.background === '#111111' ? 'dark' : 'light',
  ].join(' ');
}

function renderApp() {
  return render(
    <NativeUIProvider>
      <LegacyProvider>
        <>
          <Modes />
          <Typography testID="first">Text</Typography>
          <Text testID="second">Text</Text>
          <Flag />
          <Flag isDarkMode={false} />
        </>
      </LegacyProvider>
    </NativeUIProvider>,
  );
}

const dark = 'dark dark dark dark dark';
const light = 'light light light light light';

test.each([
  [DarkModeType.ON, 'light', dark],
  [DarkModeType.OFF, 'dark', light],
  [DarkModeType.SYSTEM, 'dark', dark],
  [DarkModeType.SYSTEM, null, light],
  ['DARK_MODE/UNKNOWN' as DarkModeType, 'dark', dark],
] as const)('%s on a device in %s mode', (setting, scheme, modes) => {
  setDeviceScheme(scheme);
  choose(setting);
  expect(renderApp().container.textContent).toContain(modes);
});

test('a change of the setting or of the device restyles mounted components at once', () => {
  const { container, getByTestId } = renderApp();
  const texts = [getByTestId('first'), getByTestId('second')];
  const colors = () => texts.map((text) => getComputedStyle(text).color);
  const inLight = colors();
  expect(container.textContent).toContain(light);

  setDeviceScheme('dark');
  expect(container.textContent).toContain(dark);
  const inDark = colors();
  expect(inDark[0]).not.toBe(inLight[0]);
  expect(inDark[1]).not.toBe(inLight[1]);

  choose(DarkModeType.OFF);
  expect(container.textContent).toContain(light);
  expect(colors()).toEqual(inLight);

  choose(DarkModeType.ON);
  expect(colors()).toEqual(inDark);
  expect(container.textContent).toMatch(/truefalse$/);
});
