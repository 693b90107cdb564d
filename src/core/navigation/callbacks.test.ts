/*
 * Checks that running one stored callback uses up its whole group, here `first`, `second` and the
 * older `Check-email`, while `Other-callback` still runs and unknown or empty ids do nothing.
 */
import { Callbacks } from './callbacks';

test('a stored callback is called once, and removes the others of its group', () => {
  const called: string[] = [];
  const store = (name: string) => Callbacks.store(name, () => called.push(name));
  const kept = store('Other-callback');
  const replaced = store('Check-email');
  const [first, second] = ['first', 'second'].map((draw) =>
    Callbacks.store('Check-mobile', () => called.push(draw)),
  ) as [string, string];

  Callbacks.execute(first)();
  for (const id of [first, second, replaced, kept, 'Check-unknown', '']) Callbacks.execute(id)();
  expect(called).toEqual(['first', 'Other-callback']);
});
