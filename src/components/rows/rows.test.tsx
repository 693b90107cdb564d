/*
 * Renders the rows into a DOM and checks them through roles, labels and attributes, much as a
 * screen reader meets them. Most tests use only the rows, but the one for the colour mode also
 * needs the provider and the app's store, since it switches the mode while the row is mounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { store } from '@/core/state/store';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';
import { DynamicValue } from '@/design-system/first';
import { BillIcon, MobileMediumIcon } from '@/design-system/icons';
import { NativeUIProvider } from '@/design-system/mode';
import { NavigateRow, Notification, SelectionRow, TextRow, ToggleRow, TYPE } from './index';

const press = () => {};
const own = <BillIcon title="own" />;
const chevronProps = { title: 'chevron' };

// Each case has a name, the props for the row and the marks expected at its right. The spinner
// case passes `right` too, to show that loading takes precedence.
test.each([
  ['a chevron', { onPress: press }, ['chevron']],
  ['what the caller gives', { onPress: press, right: own }, ['own']],
  ['a spinner while it loads', { onPress: press, right: own, isLoading: true }, ['progressbar']],
  ['no chevron without a press', { chevron: BillIcon, chevronStyle: { color: 'red' } }, []],
])('a row shows %s at the right', (_, props, marks) => {
  render(<NavigateRow title="Bills" chevronProps={chevronProps} {...props} />);
  // Lists images before spinners, whatever their place in the row. A mark without a label is known
  // by its role, which is why the spinner appears as `progressbar`.
  const found = [...screen.queryAllByRole('img'), ...screen.queryAllByRole('progressbar')];
  expect(found.map((mark) => mark.getAttribute('aria-label') ?? mark.getAttribute('role'))).toEqual(marks);
});

test('a row is a button with its texts as a name only if it can be pressed', () => {
  render(
    <>
      <TextRow title="Email" subtitle="ann@example.com" onPress={press} />
      <TextRow title="Account number" subtitle="" />
      <TextRow title="Mobile" disabled onPress={press} />
    </>,
  );
  // The row without a handler isn't among the buttons, so the second button is the disabled one.
  const buttons = screen.getAllByRole('button');
  expect(buttons.map((button) => button.textContent)).toEqual(['Emailann@example.com', 'Mobile']);
  expect(buttons[1]?.getAttribute('aria-disabled')).toBe('true');
  // An empty subtitle isn't drawn, so only the email row counts.
  expect(screen.getAllByTestId('subtitle')).toHaveLength(1);
});

test('a notification and its icon follow the colour mode', () => {
  const icon = DynamicValue(
    () => <BillIcon title="light" />,
    () => <MobileMediumIcon title="dark" />,
  );
  const { container } = render(
    <NativeUIProvider>
      <Notification
        type={TYPE.INFORMATION}
        title="News"
        icon={icon}
        chevronProps={chevronProps}
        onPress={press}
      />
    </NativeUIProvider>,
  );
  // Reads the look afresh on each call. The border is the first one with an `rgba` colour, and the
  // first image is the row's icon, since the chevron comes after it in the document.
  const look = () => ({
    border: [...container.querySelectorAll('*')]
      .map((element) => getComputedStyle(element).borderTopColor)
      .find((colour) => colour.startsWith('rgba')),
    chevron: screen.getByRole('img', { name: 'chevron' }).querySelector('path')?.getAttribute('stroke'),
    icon: screen.getAllByRole('img')[0]?.getAttribute('aria-label'),
  });
  // `act` lets the mounted row render again before its look is read.
  act(() => store.set(darkModeAtom, DarkModeType.OFF));
  expect(look()).toEqual({ border: 'rgba(6,88,229,1.00)', chevron: '#0550d1', icon: 'light' });
  act(() => store.set(darkModeAtom, DarkModeType.ON));
  expect(look()).toEqual({ border: 'rgba(244,149,249,1.00)', chevron: '#ffffff', icon: 'dark' });
});

test('a setting flips once, wherever its row is pressed, and is one switch to a screen reader', () => {
  // Keeps the state that `ToggleRow` leaves to its caller, so each press shows in `aria-checked`.
  function Setting() {
    const [isOn, setIsOn] = useState(false);
    return <ToggleRow title="Push" checked={isOn} switchDataTest="switch" onPress={() => setIsOn(!isOn)} />;
  }
  render(<Setting />);
  const row = screen.getByRole('switch', { name: 'Push' });
  const isOn = () => row.getAttribute('aria-checked');
  // The presses land on the title, then on the inner switch, then as a space key on the row, so
  // the state goes from off to on, off and on.
  fireEvent.click(screen.getByText('Push'));
  expect(isOn()).toBe('true');
  fireEvent.click(screen.getByTestId('switch'));
  expect(isOn()).toBe('false');
  fireEvent.keyDown(row, { key: ' ' });
  expect(isOn()).toBe('true');
});

test('a setting shows no switch while it is saved, or when it can only be read', () => {
  render(
    <>
      <ToggleRow title="Saving" switchDataTest="switch" isLoading onPress={() => {}} />
      <ToggleRow title="Fixed" switchDataTest="switch" checked />
    </>,
  );
  // The first row has a loader in place of its switch, and the second has no handler and so no
  // control.
  expect(screen.queryByTestId('switch')).toBeNull();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  // The role depends on the handler and not on the visible switch, so the loading row still has
  // it.
  expect(screen.getAllByRole('switch')).toHaveLength(1);
});

test('a choice says whether it is the chosen one', () => {
  const onPress = jest.fn();
  render(
    <>
      <SelectionRow title="Email" selected onPress={onPress} />
      <SelectionRow title="Post" onPress={onPress} />
    </>,
  );
  const choices = screen.getAllByRole('radio');
  expect(choices.map((choice) => choice.getAttribute('aria-checked'))).toEqual(['true', 'false']);
  // The key goes to the choice that isn't selected. The handler only counts calls, so the
  // selection itself doesn't change.
  fireEvent.keyDown(choices[1]!, { key: ' ' });
  expect(onPress).toHaveBeenCalledTimes(1);
});
