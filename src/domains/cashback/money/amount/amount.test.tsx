/*
 * Tests the amount fields from the pure functions up to the rendered components. `getDisplayValue`
 * and `getAmountProblem` are checked with tables; the fields are typed into and pressed, then
 * judged by their text and their calls of `onChange`. Amounts are strings in pounds, while ranges,
 * steps and balances are in pence.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { AccessibilityInfo, Dimensions } from 'react-native';
import { getAmountProblem } from './amountProblem';
import { FinanceIncrementInput } from './FinanceIncrementInput';
import { FinanceInput } from './FinanceInput';
import { getDisplayValue } from './getDisplayValue';

// Surplus decimals are cut, not rounded, and commas are grouped anew. A comma counts as a
// thousands separator here, so `1,25` becomes `125`; the typing tests below treat it differently.
test.each([
  ['1234.567', '1,234.56'],
  ['1,2345', '12,345'],
  ['.', '0.'],
  ['.5', '0.5'],
  ['007', '7'],
  ['00.5', '0.5'],
  ['0', '0'],
  ['', ''],
  ['12a34', '12'],
  ['abc', '0'],
  ['-5', '5'],
  ['£20', '20'],
  ['1.2.3', '1.2'],
  ['1,25', '125'],
])('%j is shown as %j', (typed, shown) => expect(getDisplayValue(typed)).toBe(shown));

/** Types the keys into a field, which may change its text after each of them. */
function press(testId: string, keys: string) {
  const field = screen.getByTestId<HTMLInputElement>(testId);
  for (const key of keys) {
    // `<` is the backspace key. The text is read afresh for each key, since the field may have
    // regrouped it: after `1234` it holds `1,234`, and the deletion leaves `1,23`, which has to
    // mean 123 and not 1.23.
    const value = key === '<' ? field.value.slice(0, -1) : field.value + key;
    fireEvent.change(field, { target: { value } });
  }
  return field;
}

test.each([
  ['12,50', '12,50', '12.50'],
  ['1,000', '1,000', '1000'],
  ['1,000,000', '1,000,000', '1000000'],
  ['12345.678', '12,345.67', '12345.67'],
  // The last digit is deleted.
  ['1234<', '123', '123'],
])('%s, typed key by key, is shown as %s and means %s', (keys, shown, amount) => {
  const onChange = jest.fn();
  // Holds the amount as a real parent would, so each key meets the text left by the one before. It
  // reports the value on each render, hence the check of the last call only.
  function Form() {
    const [value, setValue] = useState('');
    onChange(value);
    return <FinanceInput testID="amount" amount={value} onChange={setValue} range={{ min: 1, max: 1 }} />;
  }
  render(<Form />);
  const field = press('amount', keys);
  expect(field.value).toBe(shown);
  expect(onChange).toHaveBeenLastCalledWith(amount);
  // Until now the field may show the customer's own comma. Leaving it brings the standard form:
  // `12,50` turns into `12.50`.
  fireEvent.blur(field);
  expect(field.value).toBe(getDisplayValue(amount));
});

// Both ends belong to the range: `1` is 100 pence and passes, `0.99` is 99 and doesn't. An empty
// amount is no error.
test.each([
  ['', undefined],
  ['0.99', 'Minimum top-up amount is £1.00.'],
  ['1', undefined],
  ['100.00', undefined],
  ['100.01', 'Maximum top-up amount is £100.00.'],
])('the error for the amount %j is %j', (amount, problem) =>
  expect(getAmountProblem(amount, { min: 100, max: 10_000 })).toBe(problem),
);

test('each typed digit calls `onChange`, and an error appears only after a pause', () => {
  // Has to come before the render, so that the debounce of 300 ms runs on the fake clock.
  jest.useFakeTimers();
  const onChange = jest.fn();
  const field = (amount: string) => (
    <FinanceInput
      testID="amount"
      amount={amount}
      onChange={onChange}
      range={{ min: 1000, max: 2000 }}
      options={['10']}
      balance={100}
      balanceAfter={1100}
    />
  );
  const { rerender } = render(field(''));
  screen.getByText('Your current balance is £1.00.');
  fireEvent.change(screen.getByTestId('amount'), { target: { value: '5' } });
  expect(onChange.mock.calls).toEqual([['5']]);
  // The mock stores nothing, so the test itself passes the new amount back.
  rerender(field('5'));
  expect(screen.queryByText(/^Minimum/)).toBeNull();
  // The debounced amount has now caught up with `5`, and 500 pence is below the minimum of 1000.
  act(() => jest.advanceTimersByTime(300));
  screen.getByText('Minimum top-up amount is £10.00.');
  expect(screen.queryByText(/^Your balance/)).toBeNull();
  fireEvent.click(screen.getByText('£10'));
  expect(onChange).toHaveBeenLastCalledWith('10');
  // The debounced amount is still `5`, so the error goes at once and the hint returns without a
  // wait.
  rerender(field('10'));
  screen.getByText('Your balance will be £11.00');
  expect(screen.getByTestId<HTMLInputElement>('amount').value).toBe('10');
  jest.useRealTimers();
});

// Steps stop at the ends of the range: 9500 + 1000 is cut to 10,000 pence, and 500 - 1000 is
// raised to 100. At an end the button is disabled, as it is for an empty amount, whose NaN fails
// both comparisons.
test.each([
  ['95.00', 'amount-increase', '100.00'],
  ['5.00', 'amount-decrease', '1.00'],
  ['100.00', 'amount-increase', undefined],
  ['1', 'amount-decrease', undefined],
  ['', 'amount-increase', undefined],
])('from %j, the button "%s" leads to %j', (value, button, next) => {
  const onChange = jest.fn();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(
    <FinanceIncrementInput
      testID="amount"
      increment={1000}
      range={{ min: 100, max: 10_000 }}
      value={value}
      onChange={onChange}
    />,
  );
  fireEvent.click(screen.getByTestId(button));
  expect(onChange.mock.calls).toEqual(next === undefined ? [] : [[next]]);
  expect(announce.mock.calls).toEqual(next === undefined ? [] : [[`£${next}`]]);
  // Otherwise the next row would find this row's announcements in the spy.
  announce.mockRestore();
  fireEvent.change(screen.getByTestId('amount-input'), { target: { value: '-10x' } });
  expect(onChange).toHaveBeenLastCalledWith('10');
  fireEvent.change(screen.getByTestId('amount-input'), { target: { value: '12,50' } });
  expect(onChange).toHaveBeenLastCalledWith('12.50');
});

// Six digits of 18 points, two separators of 9 and 12 extra make 138. The font scale of 3.5 is
// capped at 1.1, which gives 151.8, below the limit of 155.
test('on the smallest phone, £1,000.00 in the largest type fits between the buttons', () => {
  const window = { width: 320, height: 568, scale: 2, fontScale: 3.5 };
  // The component reads the window while it renders, so the mock has to be in place first.
  const dimensions = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  render(
    <FinanceIncrementInput
      testID="amount"
      increment={1000}
      range={{ min: 100, max: 500_000 }}
      value="1,000.00"
      onChange={() => {}}
    />,
  );
  dimensions.mockRestore();
  // The window's width without the margins, the buttons and the pound sign.
  expect(parseFloat(screen.getByTestId('amount-input').style.width)).toBeLessThan(320 - 32 - 2 * 56 - 21);
});
