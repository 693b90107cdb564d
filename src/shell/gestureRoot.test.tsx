/*
 * Removes an element beside the app and presses a button at once. After a dialog's text the press
 * must be ignored, but after a lone "X", which covered nothing, it must count.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { GestureRoot } from './GestureRoot';

test.each([
  ['a dialog has closed', '<p>Are you sure?</p>', 0],
  ['the reader of bills has measured a font', 'X', 1],
])(
  'Right after %s, a press on the page counts only if nothing had covered it',
  async (_, content, presses) => {
    const onClick = jest.fn();
    const beside = document.body.appendChild(document.createElement('div'));
    beside.innerHTML = content;
    render(
      <GestureRoot>
        <button onClick={onClick}>Back</button>
      </GestureRoot>,
    );
    await act(async () => beside.remove());
    // Browsers give a pointer's click a detail of 1, and a keyboard's 0.
    fireEvent.click(screen.getByText('Back'), { detail: 1 });
    expect(onClick).toHaveBeenCalledTimes(presses);
  },
);
