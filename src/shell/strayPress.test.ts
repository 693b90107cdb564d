/*
 * Makes two presses per case with a mocked current route, and expects only a quick second press at
 * the same place on another screen to be blocked. The values lie on both sides of the limits: 200
 * and 500 around 400 milliseconds, 5 and 60 around 32 points.
 */
import { RootNavigation } from '@/core/navigation';
import { isStrayPress } from './strayPress';

test.each([
  ['at once at the same place on another screen', { after: 200, dx: 5, screen: 'Centre' }, true],
  ['on the same screen, as on a counter', { after: 200, dx: 5, screen: 'Home' }, false],
  ['on another screen, elsewhere', { after: 200, dx: 60, screen: 'Centre' }, false],
  ['on another screen, later', { after: 500, dx: 5, screen: 'Centre' }, false],
])(
  'a second press %s is blocked only if it was meant for the previous screen',
  (_, { after, dx, screen }, isStray) => {
    const route = jest
      .spyOn(RootNavigation, 'getCurrentRoute')
      .mockReturnValue({ key: 'Home', name: 'Home' });
    // The last press is kept between cases, so their order counts. The fourth case follows a press
    // on `Centre`, but that one was 60 points away, so this press passes.
    expect(isStrayPress(350, 40, 10_000)).toBe(false);
    route.mockReturnValue({ key: screen, name: screen });
    expect(isStrayPress(350 + dx, 40, 10_000 + after)).toBe(isStray);
    jest.restoreAllMocks();
  },
);
