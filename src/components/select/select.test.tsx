/*
 * Renders the select field in a DOM and checks what a customer meets: the field's text, presses on
 * options, the ways to close the sheet, and the marks and messages of a field. `show` renders it
 * with defaults that each test can override, and `field` finds the button that opens the sheet.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Select } from './index';

/**
 * The empty label is deliberate input: value 2 does have an option, but no text to show for it.
 */
const options = [
  { label: 'Monday', value: 1 },
  { label: '', value: 2 },
];

const screenArea = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * `Select<number>` settles the type parameter, so that `Parameters` can read the props for number
 * values.
 */
type Props = Partial<Parameters<typeof Select<number>>[0]>;

/**
 * The default value 0 belongs to no option, so nothing is chosen at first. `props` comes last and
 * wins over the defaults.
 */
const show = (props: Props = {}) =>
  render(
    <SafeAreaProvider initialMetrics={screenArea}>
      <Select testID="day" title="Select day" options={options} value={0} onChange={() => {}} {...props} />
    </SafeAreaProvider>,
  );

/**
 * Matches only the start of the name, which holds the title even when the field shows "Monday".
 */
const field = () => screen.getByRole('button', { name: /^Select day/ });

// 2 has an option with an empty label and 3 has no option. Both fall back to the title.
test.each([
  [1, 'Monday'],
  [2, 'Select day'],
  [3, 'Select day'],
])('with the value %d the field reads "%s"', (value, text) => {
  show({ value });
  expect(field().textContent).toBe(text);
});

// `[[1]]` means one call with one argument, the option's value and not its label.
test('a press on an option tells its value and leaves the sheet open', () => {
  const onChange = jest.fn();
  show({ onChange });
  fireEvent.click(field());
  fireEvent.click(screen.getByTestId('option-Monday'));
  expect(onChange.mock.calls).toEqual([[1]]);
  expect(screen.getByTestId('day-options')).toBeTruthy();
});

// The elements are passed as functions, because they are looked up only after the field has been
// pressed and the sheet is open.
test.each([
  ['the cross', () => screen.getAllByRole('button', { name: 'Close' }).at(-1)!],
  ['the button', () => screen.getByTestId('done')],
  ['the background', () => screen.getByTestId('action-sheet-background')],
])('%s closes the sheet and calls `onClose`', (_, find) => {
  const onOpen = jest.fn();
  const onClose = jest.fn();
  show({ onOpen, onClose, buttonProps: { testID: 'done' } });
  fireEvent.click(field());
  fireEvent.click(find());
  expect([onOpen, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(screen.queryByTestId('day-options')).toBeNull();
});

// `error: true` gives the mark without a message. With `error` and `success` together both marks
// appear, the error first.
test.each([
  [{ error: 'You need to select a category' }, ['Error'], ['You need to select a category']],
  [{ error: true }, ['Error'], []],
  [{ error: 'No', success: true }, ['Error', 'Correct'], ['No']],
])('marks and messages of %j', (props, marks, messages) => {
  const { container } = show(props);
  expect(screen.getAllByRole('img').map((mark) => mark.getAttribute('aria-label'))).toEqual(marks);
  expect([...container.querySelectorAll('[aria-live]')].map((line) => line.textContent)).toEqual(messages);
});
