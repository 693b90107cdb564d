/*
 * Renders one icon to the DOM and checks what screen readers get and which source of size and
 * colour wins.
 */
import { render, screen } from '@testing-library/react';
import { HomeTabIcon } from '@/design-system/icons';

it('is named to screen readers only when it has a title', () => {
  render(<HomeTabIcon title="Home" testID="named" />);
  render(<HomeTabIcon testID="silent" />);
  expect(screen.getByRole('img', { name: 'Home' }).dataset.testid).toBe('named');
  expect(screen.getByTestId('silent').getAttribute('aria-hidden')).toBe('true');
});

it('takes its size and colour from properties first, then from its style', () => {
  render(<HomeTabIcon testID="icon" size={16} style={{ width: 40, height: 40, color: 'red' }} />);
  const svg = screen.getByTestId('icon');
  // The property's 16 beats the style's 40. The colour is given only in the style, so it replaces
  // the default.
  expect(svg.getAttribute('width')).toBe('16');
  expect(svg.querySelector('path')?.getAttribute('stroke')).toBe('red');
});
