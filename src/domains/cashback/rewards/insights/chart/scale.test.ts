/*
 * Checks the arithmetic behind the bar chart: the ends of the scale, its levels, and the shares of
 * stacked parts.
 */
import {
  calculateLevels,
  calculateShares,
  calculateValueRange,
  getHasValue,
  getMaximumDataValue,
  getMinimumDataValue,
  type Value,
} from './scale';

const items = (...values: Value[]) => values.map((value) => ({ value }));

// In the first row the stack adds up to 5.25, so 12.4 is the highest bar and rounds up to 13.
test.each<[string, Value[], number, number]>([
  ['begins at zero and ends at the next whole pound', [[5, 0.25], 12.4, 0, 8], 0, 13],
  ['reaches down to a month that cost cashback', [-3.5, 10], -4, 10],
  ['still has a length when nothing was earned', [[0, 0], null], 0, 1],
  ['ends at zero when all months lie below it', [-2.5, -7], -7, 0],
])('the scale %s', (_, values, minimum, maximum) => {
  const data = items(...values);
  expect([getMinimumDataValue(data), getMaximumDataValue(data)]).toEqual([minimum, maximum]);
  expect(calculateValueRange(data)).toBe(maximum - minimum);
  const levels = calculateLevels(data, 6);
  expect(levels).toHaveLength(6);
  // Levels run from the top down, and both ends are included.
  expect([levels[0], levels[5]]).toEqual([maximum, minimum]);
});

test('each part has its share of the bar, and only a missing value has no bar', () => {
  expect(calculateShares([2, null, 6])).toEqual([0.25, 0, 0.75]);
  expect(calculateShares([-1, -3])).toEqual([0.25, 0.75]);
  // A sum of zero would otherwise mean dividing by zero.
  expect(calculateShares([0, 0])).toEqual([0, 0]);
  expect([0, [null, 0], null, [null], undefined].map(getHasValue)).toEqual([true, true, false, false, false]);
});
