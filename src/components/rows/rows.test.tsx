import { act, render, screen } from '@testing-library/react';
import { store } from '@/core/state/store';
import { darkModeAtom, DarkModeType } from '@/core/session/state/preferences';
import { DynamicValue } from '@/design-system/first';
import { BillIcon, MobileMediumIcon } from '@/design-system/icons';
import { NativeUIProvider } from '@/design-system/mode';
import { NavigateRow, Notification, TextRow, TYPE, useMergeStyles } from './index';

const press = () => {};
const own = <BillIcon title="own" />;
const chevronProps = { title: 'chevron' };

test.each([
  ['a chevron', { onPress: press }, ['chevron']],
  ['what the caller gives', { onPress: press, right: own }, ['own']],
  ['a spinner while it loads', { onPress: press, right: own, isLoading: true }, ['progressbar']],
  ['no chevron without a press', { chevron: BillIcon, chevronStyle: { color: 'red' } }, []],
])('a row shows %s at the right', (_, props, marks) => {
  render(<NavigateRow title="Bills" chevronProps={chevronProps} {...props} />);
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
  const buttons = screen.getAllByRole('button');
  expect(buttons.map((button) => button.textContent)).toEqual(['Emailann@example.com', 'Mobile']);
  expect(buttons[1]?.getAttribute('aria-disabled')).toBe('true');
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
  const look = () => ({
    border: [...container.querySelectorAll('*')]
      .map((element) => getComputedStyle(element).borderTopColor)
      .find((colour) => colour.startsWith('rgba')),
    chevron: screen.getByRole('img', { name: 'chevron' }).querySelector('path')?.getAttribute('stroke'),
    icon: screen.getAllByRole('img')[0]?.getAttribute('aria-label'),
  });
  act(() => store.set(darkModeAtom, DarkModeType.OFF));
  expect(look()).toEqual({ border: 'rgba(6,88,229,1.00)', chevron: '#0550d1', icon: 'light' });
  act(() => store.set(darkModeAtom, DarkModeType.ON));
  expect(look()).toEqual({ border: 'rgba(244,149,249,1.00)', chevron: '#ffffff', icon: 'dark' });
});

test('styles are merged into one record, the later ones over the earlier', () => {
  const style = { color: 'red' };
  expect(useMergeStyles(style)).toBe(style);
  expect(useMergeStyles([undefined, style, { color: 'blue', opacity: 1 }])).toEqual({
    color: 'blue',
    opacity: 1,
  });
  expect(useMergeStyles(false)).toEqual({});
});
