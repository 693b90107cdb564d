import { act, fireEvent, render, screen } from '@testing-library/react';
import { AccessibilityInfo, Dimensions } from 'react-native';
import { getAmountProblem } from './amountProblem';
import { FinanceIncrementInput } from './FinanceIncrementInput';
import { FinanceInput } from './FinanceInput';
import { editDisplayValue, getDisplayValue } from './getDisplayValue';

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
  ['12,', '12.'],
  ['1,25', '125'],
])('%j is shown as %j', (typed, shown) => expect(getDisplayValue(typed)).toBe(shown));

test.each([
  ['', '12,50', '12.50'],
  ['12', '12,5', '12.5'],
  ['', '1,250', '1,250'],
  ['', '1,250.50', '1,250.50'],
  // A digit was deleted.
  ['1,234', '1,23', '123'],
])('an edit from %j to %j is shown as %j', (before, text, shown) =>
  expect(editDisplayValue(before, text)).toBe(shown),
);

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
  jest.useFakeTimers();
  const onChange = jest.fn();
  const field = (errorMessage?: string) => (
    <FinanceInput
      testID="amount"
      onChange={onChange}
      options={['10']}
      inputPrefix="£"
      description="You will be rich"
      errorMessage={errorMessage}
    />
  );
  const { rerender } = render(field('Too little'));
  expect(screen.queryByText('Too little')).toBeNull();
  fireEvent.change(screen.getByTestId('amount'), { target: { value: '1250.5' } });
  expect(onChange.mock.calls).toEqual([['1250.5']]);
  expect(screen.queryByText('Too little')).toBeNull();
  act(() => jest.advanceTimersByTime(300));
  screen.getByText('Too little');
  expect(screen.queryByText('You will be rich')).toBeNull();
  rerender(field());
  screen.getByText('You will be rich');
  fireEvent.click(screen.getByText('£10'));
  expect(onChange).toHaveBeenLastCalledWith('10');
  expect(screen.getByTestId<HTMLInputElement>('amount').value).toBe('10');
  jest.useRealTimers();
});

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
      increment={10}
      minAmount={1}
      maxAmount={100}
      value={value}
      onChange={onChange}
    />,
  );
  fireEvent.click(screen.getByTestId(button));
  expect(onChange.mock.calls).toEqual(next === undefined ? [] : [[next]]);
  expect(announce.mock.calls).toEqual(next === undefined ? [] : [[`£${next}`]]);
  announce.mockRestore();
  fireEvent.change(screen.getByTestId('amount-input'), { target: { value: '-1,0x' } });
  expect(onChange).toHaveBeenLastCalledWith('10');
  fireEvent.change(screen.getByTestId('amount-input'), { target: { value: '12,50' } });
  expect(onChange).toHaveBeenLastCalledWith('12.50');
});

test('on the smallest phone, £1,000.00 in the largest type fits between the buttons', () => {
  const window = { width: 320, height: 568, scale: 2, fontScale: 3.5 };
  const dimensions = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  render(
    <FinanceIncrementInput
      testID="amount"
      increment={10}
      minAmount={1}
      maxAmount={5000}
      value="1,000.00"
      onChange={() => {}}
    />,
  );
  dimensions.mockRestore();
  // The window's width without the margins, the buttons and the pound sign.
  expect(parseFloat(screen.getByTestId('amount-input').style.width)).toBeLessThan(320 - 32 - 2 * 56 - 21);
});
