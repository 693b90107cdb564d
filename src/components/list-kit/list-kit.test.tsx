/*
 * Renders both list containers with text rows and checks what reaches the page: the lines, the
 * style of the last row, and which rows are left when a child is empty or throws.
 */
import { render, screen } from '@testing-library/react';
import { TextRow } from '@/components/rows';
import { GroupedListContainer, SpacedListContainer } from './index';

/**
 * A separator has no role or text to find it by, so it is recognised by its height of one point.
 * Anything else of that height would be counted too.
 */
const linesIn = (container: Element) =>
  [...container.querySelectorAll('*')].filter((element) => getComputedStyle(element).height === '1px').length;

// Three rows have two gaps, so two lines. The top and bottom separators make it four.
test.each([
  [{}, 2],
  [{ topSeparator: true, bottomSeparator: true }, 4],
])('three rows with %j are parted by %d lines', (props, lines) => {
  const { container } = render(
    <GroupedListContainer {...props}>
      {['a', 'b', 'c'].map((title) => (
        <TextRow key={title} title={title} />
      ))}
    </GroupedListContainer>,
  );
  expect(linesIn(container)).toBe(lines);
  expect(screen.getAllByRole('listitem')).toHaveLength(3);
});

test('only the last row takes its own style', () => {
  render(
    <GroupedListContainer rowStyle={{ opacity: 0.5 }} lastRowStyle={{ opacity: 0.7 }}>
      {false}
      <TextRow title="a" />
      <TextRow title="b" />
    </GroupedListContainer>,
  );
  // The false child doesn't count: a has place 0 and b has place 1, which is the last of two rows.
  const opacities = screen.getAllByRole('listitem').map((row) => getComputedStyle(row).opacity);
  expect(opacities).toEqual(['0.5', '0.7']);
});

test.each([
  ['grouped', GroupedListContainer],
  ['spaced', SpacedListContainer],
])('a row that can’t be drawn leaves the others: %s', (_, List) => {
  // Keeps the expected error out of the test's output.
  const log = jest.spyOn(console, 'error').mockReturnValue();
  const Broken = () => {
    throw new Error('No amount');
  };
  render(
    <List>
      <TextRow title="a" />
      <Broken />
      <TextRow title="c" />
    </List>,
  );
  // The broken row's list item is gone as well, because the error boundary is outside it.
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual(['a', 'c']);
  log.mockRestore();
});

test('empty children leave no gap', () => {
  render(
    <SpacedListContainer title="Services">
      {null}
      <TextRow title="a" />
      {false}
    </SpacedListContainer>,
  );
  // Without the filter, null and false would each get a list item with a margin.
  expect(screen.getAllByRole('listitem')).toHaveLength(1);
  expect(screen.getByRole('heading').textContent).toBe('Services');
});
