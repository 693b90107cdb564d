import { act, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { RootNavigation, TabRoutes, type Params, type RouteEntry } from '@/app/navigation';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { routes } from './routes';

const app = testApp();

/** What a screen can't be opened without, beside the parameters of its path. */
const needed: Record<string, Params> = {
  [BillsRoutes.BillBreakdown]: { changeReasons: [] },
};

const paramsOf = ({ name, link = '' }: RouteEntry): Params => ({
  ...Object.fromEntries([...link.matchAll(/:(\w+)/g)].map(([, key]) => [key, '1'])),
  ...needed[name],
});

test.each(Object.values(TabRoutes))('each screen of the stack %s opens', async (stack) => {
  const components = routes[stack].map((entry) => jest.spyOn(entry, 'getComponent'));
  await app.open();
  for (const [place, entry] of routes[stack].entries()) {
    await act(async () => {
      if (stack === TabRoutes.Root) RootNavigation.open(entry.name, paramsOf(entry));
      else RootNavigation.navigateInTab(stack, entry.name, paramsOf(entry));
      // Its first answers may break it, too.
      await new Promise((resolve) => setTimeout(resolve, 20));
    });
    const hasOpened = components[place]!.mock.calls.length > 0;
    const hasCrashed = screen.queryByTestId('error-screen') !== null;
    expect({ [entry.name]: { hasOpened, hasCrashed } }).toEqual({
      [entry.name]: { hasOpened: true, hasCrashed: false },
    });
  }
});
