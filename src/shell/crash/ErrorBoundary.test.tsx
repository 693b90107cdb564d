/*
 * Covers the boundary when the full error screen's module throws as well: its import then resolves
 * to the plain screen, which has the same button text.
 */
import { render, screen } from '@testing-library/react';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/components/error-screen/ErrorScreen', () => {
  throw new Error('Loading chunk failed');
});

function Broken(): never {
  throw new Error('Loading chunk failed');
}

test('If the error screen can’t be loaded either, the customer can still restart the app', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
  await screen.findByText('Restart the app');
  log.mockRestore();
});
