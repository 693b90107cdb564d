/*
 * Renders the kit's components in a DOM and checks what a user meets: computed colours, roles and
 * names, presses and keys. `show` wraps each tree in the provider, which follows the colour mode
 * held in the app's store. That store outlives a single test, so the mode is set back before each
 * one. Controlled components are driven either by a small stateful wrapper or by mocks, whose
 * recorded calls are then compared.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { store } from '@/core/state/store';
import { darkModeAtom, DarkModeType } from '@/core/session/state/appPreferences';
import {
  Alert,
  AlertIconButton,
  AlertText,
  Badge,
  Box,
  Button,
  ButtonSpinner,
  ButtonText,
  Checkbox,
  CheckboxGroup,
  createStyleSheet,
  Heading,
  List,
  ListHeading,
  Radio,
  RadioGroup,
  RadioLabel,
  SecondGenerationProvider,
  Text,
  useColorMode,
  useStyles,
} from '.';
import { Actionsheet, ActionsheetBackdrop, ActionsheetContent } from './sheet';
import { tokens } from './tokens';

const { colors } = tokens;

const show = (children: ReactNode) => render(children, { wrapper: SecondGenerationProvider });
const styleOf = (element: Element) => getComputedStyle(element);
/**
 * Computed styles give colours in this form, while tokens are hex. The slices at 1, 3 and 5 skip
 * the '#': '#ffffff' becomes 'rgb(255, 255, 255)'. A short form such as '#fff' would not work.
 */
const rgb = (hex: string) =>
  `rgb(${[1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16)).join(', ')})`;
/**
 * `act` lets the components that follow the store render again before the next assertion reads
 * their styles.
 */
const turnDark = () => act(() => store.set(darkModeAtom, DarkModeType.ON));

beforeEach(() => store.set(darkModeAtom, DarkModeType.OFF));

test('a change of the colour mode restyles what is on the screen', () => {
  // The sheet is a function of the theme: `grey100` keeps its name in both modes, but stands for
  // the value of `darkGrey100` in the dark one. A prop such as `$red600` has no such switch and
  // needs `_dark`.
  const sheet = createStyleSheet((theme) => ({ card: { backgroundColor: theme.colors.grey100 } }));
  const Card = () => <Text style={useStyles(sheet).styles.card}>{useColorMode()}</Text>;
  show(
    <>
      <Card />
      <Text>Balance</Text>
      <Text color="$red600" _dark={{ color: '$darkRed500' }}>
        Overdue
      </Text>
    </>,
  );
  // The elements are looked up at each call, so the same function serves before and after the
  // change. The card is found by its text, which is the name of the mode.
  const looks = () => [
    styleOf(screen.getByText(/light|dark/)).backgroundColor,
    styleOf(screen.getByText('Balance')).color,
    styleOf(screen.getByText('Overdue')).color,
  ];
  expect(looks()).toEqual([colors.grey100, colors.grey1000, colors.red600].map(rgb));
  turnDark();
  expect(looks()).toEqual([colors.darkGrey100, colors.darkGrey1000, colors.darkRed500].map(rgb));
  expect(screen.getByText('dark')).toBeTruthy();
});

test('a test id can be set by two props, and the caller’s style outranks the others', () => {
  show(
    <>
      <Box testID="one" opacity={1} style={{ opacity: 0.3 }} />
      <Button data-test="two">Pay</Button>
      <Box data-test="of the mobile team" testID="three" />
      <Box testID="four" data-test="of the mobile team" />
    </>,
  );
  // `getByTestId` throws unless exactly one element matches. Both boxes therefore kept their
  // `testID`, whichever of the two props was written first.
  expect(screen.getByTestId('three')).not.toBe(screen.getByTestId('four'));
  // The `opacity` prop asks for 1, but `style` is applied after the resolved props.
  expect(styleOf(screen.getByTestId('one')).opacity).toBe('0.3');
  // With no `testID` beside it, `data-test` becomes the test id, and it must sit on the button
  // itself, not on an element around or inside it.
  expect(screen.getByTestId('two')).toBe(screen.getByRole('button', { name: 'Pay' }));
});

test('a heading has the level of its size', () => {
  show(<Heading size="h3">Your balance</Heading>);
  expect(screen.getByRole('heading', { level: 3, name: 'Your balance' })).toBeTruthy();
});

test('a link in a text can be reached and followed by keyboard', () => {
  const follow = jest.fn();
  show(<Text onPress={follow}>our website</Text>);
  const link = screen.getByRole('link', { name: 'our website' });
  // Calling `focus` on an element that can't take it does nothing, so the next line proves that
  // the link is within reach of the keyboard.
  link.focus();
  expect(document.activeElement).toBe(link);
  fireEvent.keyDown(link, { key: 'Enter' });
  expect(follow).toHaveBeenCalledTimes(1);
});

describe('Button', () => {
  test('a label of text and values takes the colour of the button', () => {
    // React passes 'Pay £' and 4 as two children. The text is found only if one element holds
    // both, so they must not be wrapped one by one.
    show(<Button colorScheme="red">Pay £{4}</Button>);
    expect(styleOf(screen.getByText('Pay £4')).color).toBe(rgb('#ffffff'));
  });

  test('a disabled button takes no press and says so', () => {
    const press = jest.fn();
    show(
      <Button disabled onPress={press}>
        <ButtonSpinner />
        <ButtonText>Saving...</ButtonText>
      </Button>,
    );
    // The name has to match in full, so the spinner must add nothing to what a screen reader
    // announces.
    const button = screen.getByRole('button', { name: 'Saving...' });
    fireEvent.click(button);
    expect(press).not.toHaveBeenCalled();
    expect(button.getAttribute('aria-disabled')).toBe('true');
    // The label isn't told that the button is disabled: its colour comes from the button, through
    // the styles of its parts.
    expect(styleOf(screen.getByText('Saving...')).color).toBe(rgb(colors.cyan300));
  });
});

describe('Alert', () => {
  test('a link replaces the chevron button, but not the close button', () => {
    const [follow, open, close] = [jest.fn(), jest.fn(), jest.fn()];
    const { rerender } = show(
      <Alert
        text="Fee applied"
        title=""
        link="Why?"
        onPressLink={follow}
        onPressIconButton={open}
        onClose={close}
      />,
    );
    fireEvent.click(screen.getByRole('link', { name: 'Why?' }));
    fireEvent.click(screen.getByRole('button', { name: 'Close' }));
    // The chevron button would be named by the alert's text, so this name must be missing as long
    // as there is a link.
    expect(screen.queryByRole('button', { name: 'Fee applied' })).toBeNull();
    // An empty `link` counts as none, which brings the chevron button back.
    rerender(<Alert text="Fee applied" link="" onPressIconButton={open} />);
    fireEvent.click(screen.getByRole('button', { name: 'Fee applied' }));
    // `open` was passed in both renders, yet its one call comes from the second, after the link
    // had gone.
    expect([follow, open, close].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  });

  test('an alert colours its children, which have the normal colour outside an alert', () => {
    show(
      <>
        <Alert colorScheme="gold" text="not shown">
          <AlertText>inside</AlertText>
          <AlertIconButton accessibilityLabel="More">{null}</AlertIconButton>
        </Alert>
        <AlertText>outside</AlertText>
      </>,
    );
    // Children take the place of the `text` prop; the two are not shown together.
    expect(screen.queryByText('not shown')).toBeNull();
    expect(styleOf(screen.getByText('inside')).color).toBe(rgb(colors.gold900));
    // Outside an alert the context has no parts, so the text falls back on its own default colour.
    expect(styleOf(screen.getByText('outside')).color).toBe(rgb(colors.grey1000));
  });
});

describe('choices', () => {
  test('a checkbox is ticked by a press on its label and by the space bar', () => {
    // The checkbox takes `checked` from its caller, so something has to hold the value for a tick
    // to show.
    function Save() {
      const [isSaved, setSaved] = useState(false);
      return <Checkbox checked={isSaved} onChange={setSaved} label="Save card" />;
    }
    show(<Save />);
    const box = screen.getByRole('checkbox', { name: 'Save card', checked: false });
    fireEvent.click(screen.getByText('Save card'));
    expect(box.getAttribute('aria-checked')).toBe('true');
    fireEvent.keyDown(box, { key: ' ' });
    expect(box.getAttribute('aria-checked')).toBe('false');
  });

  test('a group of checkboxes holds the values of the ticked ones', () => {
    const change = jest.fn();
    show(
      <CheckboxGroup value={['gas', 'water']} onChange={change}>
        <Checkbox value="gas" label="Gas" />
        <Checkbox value="power" label="Power" />
      </CheckboxGroup>,
    );
    fireEvent.click(screen.getByRole('checkbox', { name: 'Gas', checked: true }));
    fireEvent.click(screen.getByRole('checkbox', { name: 'Power', checked: false }));
    // The mock doesn't change `value`, so both presses start from gas and water. Gas is removed in
    // the first call, and power is added at the end in the second. Water has no checkbox in the
    // group, but its value must survive.
    expect(change.mock.calls).toEqual([[['water']], [['gas', 'water', 'power']]]);
  });

  test('radio buttons are chosen by press and by arrow keys, which pass over disabled ones', () => {
    // The disabled choice stands between the other two, so an arrow key has to step over it.
    function Methods() {
      const [method, setMethod] = useState('bank');
      return (
        <RadioGroup value={method} onChange={setMethod} aria-label="Method">
          {['bank', 'cheque', 'card'].map((value) => (
            <Radio key={value} value={value} disabled={value === 'cheque'}>
              <RadioLabel>{value}</RadioLabel>
            </Radio>
          ))}
        </RadioGroup>
      );
    }
    show(<Methods />);
    // The query throws unless exactly one radio button is checked, so each call also proves that
    // the choice is single.
    const chosen = () => screen.getByRole('radio', { checked: true }).textContent;
    act(() => screen.getByRole('radio', { name: 'bank' }).focus());
    fireEvent.keyDown(document.activeElement!, { key: 'ArrowDown' });
    expect(chosen()).toBe('card');
    // Card is the last one, so the next step down wraps round to bank. The key goes to whichever
    // element has the focus by now.
    fireEvent.keyDown(document.activeElement!, { key: 'ArrowDown' });
    expect(chosen()).toBe('bank');
    fireEvent.click(screen.getByText('cheque'));
    expect(chosen()).toBe('bank');
    fireEvent.click(screen.getByText('card'));
    expect(chosen()).toBe('card');
  });
});

test('a heading in a card starts at the edge of the card', () => {
  show(
    <>
      <List container="card">
        <ListHeading testID="card" />
      </List>
      <List>
        <ListHeading testID="page" />
      </List>
    </>,
  );
  const paddings = (id: string) => {
    const { paddingLeft, paddingRight } = styleOf(screen.getByTestId(id));
    return [paddingLeft, paddingRight];
  };
  // Only the left padding goes in a card, from 16 to 0; the right one stays.
  expect([paddings('card'), paddings('page')]).toEqual([
    ['0px', '16px'],
    ['16px', '16px'],
  ]);
});

test('a badge in a disabled button fades', () => {
  show(
    <Button disabled>
      <Badge testID="badge">New</Badge>
    </Button>,
  );
  // The badge gets no `disabled` prop; it can learn the state only from the button around it.
  expect(styleOf(screen.getByTestId('badge')).opacity).toBe('0.5');
});

test('a sheet closes by its backdrop and by the escape key, and then is gone', async () => {
  const close = jest.fn();
  // The caller decides whether the sheet is open. Since `close` is a mock, the sheet stays open
  // after the backdrop is pressed, and the escape key can be tried on the same one.
  const sheet = (isOpen: boolean) => (
    <Actionsheet isOpen={isOpen} label="Reading" onClose={close}>
      <ActionsheetBackdrop testID="backdrop" />
      <ActionsheetContent>
        <Text>Out of range</Text>
      </ActionsheetContent>
    </Actionsheet>
  );
  const { rerender } = show(sheet(true));
  await screen.findByText('Out of range');
  fireEvent.mouseDown(screen.getByTestId('backdrop'), { button: 0, buttons: 1 });
  fireEvent.mouseUp(screen.getByTestId('backdrop'));
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(close).toHaveBeenCalledTimes(2);
  rerender(sheet(false));
  // The content may outlast the change of `isOpen` for a while, so the test waits until it is
  // gone.
  await waitFor(() => expect(screen.queryByText('Out of range')).toBeNull());
});
