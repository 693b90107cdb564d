import { renderHook } from '@testing-library/react';
import { Callbacks, useCallbackStore } from './callbacks';

test('a stored callback is called once, and removes the others of its group', () => {
  const called: string[] = [];
  const store = (name: string) => Callbacks.store(name, () => called.push(name));
  const kept = store('Other-callback');
  const replaced = store('Check-email');
  const { result, rerender } = renderHook(
    ({ draw }) => useCallbackStore('Check-mobile', () => called.push(draw)),
    {
      initialProps: { draw: 'first' },
    },
  );
  const first = result.current;
  rerender({ draw: 'second' });

  Callbacks.execute(first)();
  for (const id of [first, result.current, replaced, kept, 'Check-unknown', '']) Callbacks.execute(id)();
  expect(called).toEqual(['first', 'Other-callback']);
});
