/*
 * Renders the components into a DOM and checks what users and screen readers get: computed styles,
 * roles, announcements, focus and reported presses. Most tests stand alone, with their own mocks
 * and markup. Those that spy on announcements restore the spy at the end, and the one with fake
 * timers returns to real ones, so that later tests aren't affected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { contrastOf } from '../second/testing';
import {
  Accordion,
  AccordionItem,
  Alert,
  Button,
  Card,
  Checkbox,
  Pill,
  Pressable,
  Switch,
  TextInput,
  TextLink,
  ThemeProvider,
  ToggleButton,
  ToggleButtonGroup,
  Typography,
} from './index';

// One step is 8px. `true` stands for the variant's own gap, two steps for `h1` and one otherwise,
// while a number is the count of steps: 4 gives 32px.
test.each([
  [true, 'h1', '16px'],
  [true, 'h2', '8px'],
  [true, undefined, '8px'],
  [2, 'h1', '16px'],
  [4, undefined, '32px'],
  [false, 'h1', '0px'],
] as const)('gutterBottom %s below %s is %s', (gutterBottom, variant, margin) => {
  render(
    <Typography variant={variant} gutterBottom={gutterBottom}>
      Text
    </Typography>,
  );
  expect(getComputedStyle(screen.getByText('Text')).marginBottom).toBe(margin);
});

test('text takes its colour from the theme unless the caller gives one', () => {
  render(
    <Typography>
      Ours <Typography style={{ color: 'rgb(1, 2, 3)' }}>theirs</Typography>
    </Typography>,
  );
  // `getByText` compares an element's own text without that of its children, so "Ours" finds the
  // outer text although another is nested in it.
  expect(getComputedStyle(screen.getByText('Ours')).color).toBe('rgb(30, 10, 70)');
  expect(getComputedStyle(screen.getByText('theirs')).color).toBe('rgb(1, 2, 3)');
});

test('a button takes no press while it is busy or disabled', () => {
  const onPress = jest.fn();
  // Looks the button up at each press, so it reaches the one rendered last.
  const press = () => fireEvent.click(screen.getByTestId('pay'));
  const pay = (props: { loading?: boolean; disabled?: boolean }) => (
    <Button data-test="pay" onPress={onPress} {...props}>
      Pay
    </Button>
  );
  const { rerender } = render(pay({ loading: true }));
  press();
  rerender(pay({ disabled: true }));
  press();
  // Has to come before the last render, whose press is meant to count.
  expect(onPress).not.toHaveBeenCalled();
  rerender(pay({}));
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

// Each row gives the label and props that replace a resting "Save", how many milliseconds they
// last, and the texts that should be announced.
test.each([
  ['a label that says what runs', 'Saving...', { disabled: true }, 1000, ['Saving...']],
  ['a loader', 'Save', { loading: true }, 1000, ['Loading']],
  ['what is over in a moment', 'Save', { loading: true }, 100, []],
  ['a button that takes no press yet', 'Save', { disabled: true }, 1000, []],
  ['a new label for the next press', 'Next', {}, 1000, []],
])('phones read out a button that is busy: %s', (_, label, props, duration, expected) => {
  jest.useFakeTimers();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  // `act` applies the updates that the timers cause before the test goes on.
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  const { rerender } = render(<Button>Save</Button>);
  pass(1000);
  rerender(<Button {...props}>{label}</Button>);
  pass(duration);
  // Ends the busy state. After 100 milliseconds this comes before the announcement, which then
  // must not follow in the second that is waited below.
  rerender(<Button disabled>Save</Button>);
  pass(1000);
  // Each call is a list of arguments, so `flat` leaves just the announced texts in order.
  expect(announce.mock.calls.flat()).toEqual(expected);
  announce.mockRestore();
  jest.useRealTimers();
});

test('an error in a box is read out, and a hint isn’t', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(
    <>
      <Alert>Takes two days</Alert>
      <Alert variant="error">Please try again</Alert>
    </>,
  );
  // Compares the whole list of calls, so an announcement of the hint would fail here too.
  expect(announce.mock.calls).toEqual([['Please try again']]);
  expect(screen.getByRole('alert').textContent).toBe('Please try again');
  announce.mockRestore();
});

test('a card is a button only with `onPress`, and a pill without it is disabled', () => {
  render(
    <>
      <Card>
        <Typography>Plain</Typography>
      </Card>
      <Card onPress={() => {}}>
        <Typography>Card</Typography>
      </Card>
      <Pill label="Gas" />
    </>,
  );
  // Expecting the whole list also proves that neither the plain card nor the pill has the role of
  // a button.
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['Card']);
  expect(screen.getByRole('radio').getAttribute('aria-disabled')).toBe('true');
});

test.each(['light', 'dark'] as const)(
  'the messages and the lower line of a field have enough contrast on a %s card',
  (variant) => {
    // Two fields are needed, because the hint and the error are checked in separate states. The
    // card gives the background that both texts lie on.
    render(
      <ThemeProvider variant={variant}>
        <Card data-test="card">
          <TextInput hint="hint" />
          <TextInput error="error" />
        </Card>
      </ThemeProvider>,
    );
    // Turns a computed colour into the form that `contrastOf` is given here: "rgb(30, 10, 70)"
    // becomes "#1e0a46". The padding matters for parts below 16, such as 10, which would otherwise
    // be a single digit.
    const hex = (color: string) =>
      `#${color
        .match(/\d+/g)!
        .map((part) => Number(part).toString(16).padStart(2, '0'))
        .join('')}`;
    const card = hex(getComputedStyle(screen.getByTestId('card')).backgroundColor);
    // Collects the texts that fail instead of stopping at the first, so a failure names them.
    const pale = ['hint', 'error'].filter(
      (text) => contrastOf(hex(getComputedStyle(screen.getByText(text)).color), card) < 4.5,
    );
    expect(pale).toEqual([]);
    // The parent of the input is the box that draws the line. The first field is the one without
    // an error, so this checks the resting line.
    const box = getComputedStyle(screen.getAllByRole('textbox')[0]!.parentElement!);
    expect(contrastOf(hex(box.borderBottomColor), hex(box.backgroundColor))).toBeGreaterThan(3);
  },
);

test('links, checkboxes and switches can be used by keyboard', () => {
  // One mock serves all three controls, so the count at the end is their sum.
  const press = jest.fn();
  render(
    <>
      <TextLink onPress={press}>Terms</TextLink>
      <Checkbox checked={false} label="Remember me" onPress={press} />
      <Switch isChecked={false} onToggle={press} />
    </>,
  );
  fireEvent.keyDown(screen.getByRole('link'), { key: 'Enter' });
  fireEvent.keyDown(screen.getByRole('checkbox'), { key: ' ' });
  fireEvent.keyDown(screen.getByRole('switch'), { key: ' ' });
  expect(press).toHaveBeenCalledTimes(3);
});

test('Space on a link in a checkbox’s label leaves the checkbox as it is', () => {
  const tick = jest.fn();
  render(<Checkbox checked={false} onPress={tick} label={<TextLink onPress={() => {}}>Terms</TextLink>} />);
  // The key event bubbles from the link to the checkbox around it, which has to ignore it.
  fireEvent.keyDown(screen.getByRole('link'), { key: ' ' });
  expect(tick).not.toHaveBeenCalled();
  // Shows that the checkbox does react to Space itself; without this, the check above would pass
  // for one that ignores every key.
  fireEvent.keyDown(screen.getByRole('checkbox'), { key: ' ' });
  expect(tick).toHaveBeenCalledTimes(1);
});

// Each row gives the props, the marks expected at the right end and the lines expected below. The
// third has both an error and a success: one mark, but two lines.
test.each([
  [{}, ['right'], []],
  [{ error: true }, ['Error'], []],
  [{ error: 'Wrong', success: 'Right' }, ['Error'], ['Wrong', 'Right']],
  [{ error: '', success: true }, ['Correct'], []],
  [{ hint: 'Hint', success: 'Right' }, ['Correct'], ['Hint', 'Right']],
])('a text field with %j', (props, marks, messages) => {
  const { container } = render(<TextInput {...props} right={<i role="img" aria-label="right" />} />);
  expect(screen.getAllByRole('img').map((mark) => mark.getAttribute('aria-label'))).toEqual(marks);
  // The view for the messages is found by its id, and each of its direct children is one line. An
  // empty list means that no empty line is left behind.
  expect([...container.querySelectorAll('[id] > *')].map((line) => line.textContent)).toEqual(messages);
});

test('a press on the box around a text field focuses the field, and is reported even if it is disabled', () => {
  const onPress = jest.fn();
  const ref = createRef<{ focus: () => void }>();
  const field = (disabled: boolean) => (
    <TextInput ref={ref} label="Email" left={<i>@</i>} onPress={onPress} disabled={disabled} />
  );
  const { rerender } = render(field(false));
  const input = screen.getByLabelText<HTMLInputElement>('Email');
  fireEvent.click(screen.getByText('@'));
  expect(document.activeElement).toBe(input);
  // Takes the focus away first, so that only the call through `ref` can bring it back.
  act(() => input.blur());
  act(() => ref.current?.focus());
  expect(document.activeElement).toBe(input);

  rerender(field(true));
  fireEvent.click(screen.getByText('@'));
  // One press was on the enabled field and one on the disabled one; `focus` through the ref
  // doesn't count as a press.
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(input.readOnly).toBe(true);
});

test('a switch inside a row that can be pressed flips once', () => {
  function Row() {
    const [isChecked, setIsChecked] = useState(false);
    // Flips whatever the current value is, so a press that reached both the switch and the row
    // would go from false to true and back, and the check below would fail.
    const flip = () => setIsChecked((current) => !current);
    return (
      <Pressable onPress={flip}>
        <Switch isChecked={isChecked} onToggle={flip} />
      </Pressable>
    );
  }
  render(<Row />);
  fireEvent.click(screen.getByRole('switch'));
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('true');
});

test('a group of toggles reports the pressed value, 0 included', () => {
  const onChange = jest.fn();
  render(
    <ToggleButtonGroup value={0} onChange={onChange}>
      <ToggleButton value={3}>3M</ToggleButton>
      <ToggleButton value={0}>All</ToggleButton>
    </ToggleButtonGroup>,
  );
  // The buttons come in the order of the markup, so the first has the value 3 and the second 0.
  const [three, all] = screen.getAllByRole('radio');
  expect(all?.getAttribute('aria-checked')).toBe('true');
  fireEvent.click(three!);
  // The group still has the value 0, as nothing here renders it again, so this also shows that a
  // press on the chosen button is reported.
  fireEvent.click(all!);
  expect(onChange.mock.calls).toEqual([[3], [0]]);
});

test('an accordion opens the item that is pressed, or that `expandedId` names later', () => {
  const faq = (expandedId?: string) => (
    <Accordion expandedId={expandedId}>
      <AccordionItem id="a" title="A">
        <Typography>first</Typography>
      </AccordionItem>
      <AccordionItem id="b" title="B">
        <Typography>second</Typography>
      </AccordionItem>
    </Accordion>
  );
  const { container, rerender } = render(faq());
  // The clicks build on each other: A opens, B opens and closes A, and a second press closes B.
  // The text is read after each, since it holds only what is open.
  const steps = ['A', 'B', 'B'].map((title) => {
    fireEvent.click(screen.getByText(title));
    return container.textContent;
  });
  expect(steps).toEqual(['AfirstB', 'ABsecond', 'AB']);
  // All items are closed by now, so A can only be opened by the new `expandedId`.
  rerender(faq('a'));
  expect(container.textContent).toBe('AfirstB');
});
