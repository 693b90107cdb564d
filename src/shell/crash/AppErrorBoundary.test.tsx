/*
 * Lets both the child and the import of the full error screen throw, so that the restart button
 * can come from the plain screen alone.
 */
import { render, screen } from '@testing-library/react';
import { AppErrorBoundary } from './AppErrorBoundary';

jest.mock('@/components/error-screen/ErrorScreen', () => {
  throw new Error('Loading chunk failed');
});

function Broken(): never {
  throw new Error('Loading chunk failed');
}

test('If the error screen can’t be loaded either, the customer can still restart the app', async () => {
  // React logs caught render errors, which would clutter the output.
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <AppErrorBoundary>
      <Broken />
    </AppErrorBoundary>,
  );
  await screen.findByText('Restart the app');
  log.mockRestore();
});
