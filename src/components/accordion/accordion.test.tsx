/*
 * Checks the accordion through its content, the expanded state of its row and the calls to its
 * callbacks. One test opens it by a press, another through the caller's ref, and a disabled one is
 * pressed in vain.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from '@/design-system/second';
import { Accordion } from './index';

test('an accordion reports each press, and apart from that those that open it', () => {
  const onPress = jest.fn();
  const onExpandPress = jest.fn();
  render(
    <Accordion title="When?" testId="when" onPress={onPress} onExpandPress={onExpandPress}>
      <Text>Tomorrow</Text>
    </Accordion>,
  );
  const row = screen.getByTestId('when');
  fireEvent.click(row);
  expect(screen.getByText('Tomorrow')).toBeTruthy();
  expect(row.getAttribute('aria-expanded')).toBe('true');
  fireEvent.click(row);
  expect(screen.queryByText('Tomorrow')).toBeNull();
  // Two presses, of which only the first opened it: onPress counts 2 and onExpandPress 1.
  expect([onPress, onExpandPress].map(({ mock }) => mock.calls.length)).toEqual([2, 1]);
});

test('the caller can open an accordion without a press', () => {
  const onPress = jest.fn();
  const toggle = createRef<() => void>();
  render(
    <Accordion title="When?" togglePressRef={toggle} onPress={onPress}>
      <Text>Tomorrow</Text>
    </Accordion>,
  );
  // The call comes from outside React's events, so act is needed to have the new state drawn
  // before the next line.
  act(() => toggle.current?.());
  expect(screen.getByText('Tomorrow')).toBeTruthy();
  act(() => toggle.current?.());
  expect(screen.queryByText('Tomorrow')).toBeNull();
  expect(onPress).not.toHaveBeenCalled();
});

test('a disabled accordion stays closed', () => {
  const { container } = render(
    <Accordion title="When?" disabled>
      <Text>Tomorrow</Text>
    </Accordion>,
  );
  fireEvent.click(screen.getByText('When?'));
  // The text of the whole container, so nothing but the title may appear.
  expect(container.textContent).toBe('When?');
  expect(container.querySelector('svg')).toBeNull();
});
