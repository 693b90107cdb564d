/*
 * Checks which picture size `getResponsiveSize` picks for a given window height.
 */
import { Dimensions } from 'react-native';
import { getResponsiveSize } from './index';

const square = (side: number) => ({ width: side, height: side });

// The highest minimum that fits wins: at 640 the entry for 641 doesn't fit yet, so 0 applies, and
// at 641 it does. Without an entry for 0, a window of 600 gets no size.
test.each([
  [{ 0: square(1), 641: square(2) }, 640, 1],
  [{ 0: square(1), 641: square(2) }, 641, 2],
  [{ 1000: square(3), 641: square(2), 0: square(1) }, 1200, 3],
  [{ 641: square(2) }, 600, undefined],
])('with the sizes %j, the picture in a window of height %d is %s high', (sizes, height, side) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height, scale: 1, fontScale: 1 });
  expect(getResponsiveSize(sizes)?.height).toBe(side);
});
