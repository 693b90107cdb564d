import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { logIn, testSandbox } from '../../../../tests/support/sandbox';
import { customerMessages } from '../../../../sandbox/messaging/data';
import { RootNavigation } from '@/app/navigation';
import { App } from '@/app/shell/App';
import { logout } from '@/auth/session/logout';

const sandbox = testSandbox();
const [alex, , sam] = sandbox.world.customers;
const currentRoute = () => RootNavigation.getCurrentRoute()?.name;
const press = (text: string) => act(async () => fireEvent.click(screen.getByText(text)));

async function openCentre(customer = alex) {
  logIn(sandbox, customer);
  render(<App />);
  await screen.findByTestId('dashboard-screen');
  act(() => RootNavigation.navigate('NotificationCenter'));
  await screen.findByTestId('notification-centre-close');
}

afterEach(() => act(logout));

test('a message leads where it says, and one that leads nowhere only counts', async () => {
  await openCentre();
  const titles = await screen.findAllByTestId(/^notification-centre-acc/);
  expect(titles.map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining('Your latest bill is ready'),
    expect.stringContaining('Is it really us?'),
    expect.stringContaining('Moving soon?'),
  ]);
  await press('Is it really us?');
  expect(currentRoute()).toBe('NotificationCenter');
  await press('Your latest bill is ready');
  expect(currentRoute()).toBe('List');
  await waitFor(() =>
    expect(customerMessages(sandbox.world, alex!).clicks).toEqual(['acc-1001-5', 'acc-1001-4']),
  );
});

test('without messages it says so, and closing it leads back', async () => {
  await openCentre(sam);
  await screen.findByText('Check back again soon for new updates');
  await act(async () => fireEvent.click(screen.getByTestId('notification-centre-close')));
  expect(currentRoute()).toBe('Dashboard');
});

test('each time it opens it asks again, and shows what there is if nobody answers', async () => {
  sandbox.faults.add({ path: '/messaging/cards', kind: 'status', times: 1 });
  await openCentre();
  await screen.findByText('Moving soon?');

  sandbox.faults.add({ path: '/messaging/cards', kind: 'status' });
  await act(async () => fireEvent.click(screen.getByTestId('notification-centre-close')));
  act(() => RootNavigation.navigate('NotificationCenter'));
  await waitFor(() =>
    expect(sandbox.log.list().filter(({ name }) => name === '/messaging/cards')).toHaveLength(3),
  );
  expect(screen.getByText('Moving soon?')).toBeTruthy();
});
