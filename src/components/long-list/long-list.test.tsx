/*
 * Checks through the rendered page that the list draws only part of its rows, survives a row that
 * throws, and shows its placeholder when empty.
 */
import { render, screen } from '@testing-library/react';
import { Text } from '@/design-system/second';
import { LongList } from './index';

const show = (rows: string[]) =>
  render(
    <LongList
      data={rows}
      keyExtractor={(row) => row}
      stickyHeaderIndices={[0]}
      ListEmptyComponent={<Text>No payments yet</Text>}
      renderItem={({ item }) => <Text role="listitem">{item}</Text>}
    />,
  );

test('a list of 2,000 rows renders only the first ones, in their order', async () => {
  const rows = Array.from({ length: 2000 }, (_, place) => `Row ${place}`);
  show(rows);
  // Waits, since the rows needn't be there right after the first render.
  await screen.findByText('Row 10');
  const shown = screen.getAllByRole('listitem').map((row) => row.textContent);
  // Compares with a slice of equal length, so the test doesn't depend on how many rows the list
  // chooses to draw.
  expect(shown).toEqual(rows.slice(0, shown.length));
  expect(shown.length).toBeLessThan(200);
});

test('a row that can’t be drawn is left out', async () => {
  // React logs errors that a boundary catches, which would clutter the output.
  jest.spyOn(console, 'error').mockReturnValue();
  // Called as a plain function below, so it throws inside `renderItem` itself.
  const Broken = () => {
    throw new Error('No amount');
  };
  render(
    <LongList
      data={['First', 'Broken', 'Last']}
      keyExtractor={(row) => row}
      renderItem={({ item }) => (item === 'Broken' ? Broken() : <Text>{item}</Text>)}
    />,
  );
  await screen.findByText('First');
  await screen.findByText('Last');
  jest.restoreAllMocks();
});

test('a list without rows shows its placeholder', () => {
  show([]);
  expect(screen.getByText('No payments yet')).toBeTruthy();
});
